using Trailvex.Client.Utility;

namespace Trailvex.Client.Host;

/// <summary>Runs the bootstrap, phase by phase, after a login, and restarts the game to the boot screen.</summary>
public partial class BootstrapperController
    : GameController<BootstrapperController>, IBootstrapController, IAlwaysUpdatableController, IDisposableController, IAuthoredCheck
{
    private const string BootScene = "Bootstrapper";
    private const string WorldScene = "World";
    internal const string WorldCanvasTag = "WorldCanvas";

    private static readonly ILog log = LogManager.GetLogger(nameof(BootstrapperController));

    public PlayFabSharedSettings ProdPlayFabSharedSettings = new();
    public PlayFabSharedSettings DevPlayFabSharedSettings = new();
    [RequireEvent] public SoundEvent? StopAll;
    public GitHash? GitInfo;

    /// <summary>The cooldown after a failed bootstrap, in seconds.</summary>
    public int LoginBufferTime;

    /// <summary>Raised with the overall progress.</summary>
    [NotAuthored] public DistinctSubscriberActionEvent<ProgressValue> OnBootstrappingProgressUpdate;

    [Authored, RequireAddress] private SceneObjectAssetReference panelController = new("");
    [Authored, RequireAddress] private PanelTypeAssetReference findRunPanel = new("");
    [Authored] private List<BootstrappingStateDetail> stateDetails = [];

    private readonly Timer loginCooldown = new(true);
    private string? faultedOperationName;

    /// <summary>Cancels the running bootstrap.</summary>
    private CancellationTokenSource running = new();

    /// <summary>Raised with the phase, the failed operation's name and the error.</summary>
    public event Action<BootstrappingStateDetail?, string?, Exception>? BootstrappingFailure;

    /// <summary>Raised just before a loaded scene is activated.</summary>
    public event Action? PrepareForSceneSwitch;

    public BootstrappingStateDetail? CurrentStateDetail { get; private set; }

    public BootstrappingOperationPhase CurrentState
    {
        get => CurrentStateDetail?.State ?? BootstrappingOperationPhase.Login;
        private set => CurrentStateDetail = stateDetails.Find(detail => detail.State == value) ?? CurrentStateDetail;
    }

    public bool IsBootstrapped { get; private set; }

    /// <summary>The seconds until the next bootstrap may start.</summary>
    public float LoginCooldownRemaining { get; private set; }

    public bool CanBootstrap => !IsBootstrapped && LoginCooldownRemaining < 0.1f;

    public bool IsUsingProd => PlayFabSettings.TitleId == ProdPlayFabSharedSettings.TitleId;
    public bool IsUsingDev => PlayFabSettings.TitleId == DevPlayFabSharedSettings.TitleId;

    public ApplicationEnvironment CurrentEnvironment =>
        IsUsingDev ? ApplicationEnvironment.Nonprod : IsUsingProd ? ApplicationEnvironment.Production : ApplicationEnvironment.Unknown;

    /// <summary>Counts down the cooldown after a failed bootstrap.</summary>
    public void Update()
    {
        if (IsBootstrapped || LoginCooldownRemaining <= 0)
            return;

        LoginCooldownRemaining = MathF.Max(LoginBufferTime - loginCooldown.Tick().Time, 0);
    }

    public async FrameTask Dispose()
    {
        CurrentState = BootstrappingOperationPhase.Login;
        IsBootstrapped = false;
        LoginCooldownRemaining = 0;
        await findRunPanel.ReleaseCached();
        await panelController.ReleaseCached();
    }

    /// <summary>Whether every phase has its texts.</summary>
    public bool EnsureAllStateRepresented(out string errorMessage)
    {
        foreach (var phase in Enum.GetValues<BootstrappingOperationPhase>())
        {
            if (stateDetails.Exists(detail => detail.State == phase))
                continue;

            errorMessage = $"The '{phase}' must be included!";
            return false;
        }

        errorMessage = "";
        return true;
    }

    public IEnumerable<string> Check() => EnsureAllStateRepresented(out var missing) ? [] : [missing];
}
