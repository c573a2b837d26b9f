namespace Trailvex.Client;

/// <summary>Turns a player who has logged in into a running game, phase by phase, and back into the boot screen.</summary>
public partial class BootstrapperController : GameController<BootstrapperController>, IBootstrapController, IAlwaysUpdatableController, IDisposableController
{
    private static readonly ILog log = LogManager.GetLogger(nameof(BootstrapperController));

    public PlayFabSharedSettings ProdPlayFabSharedSettings = new();
    public PlayFabSharedSettings DevPlayFabSharedSettings = new();
    public SoundEvent? StopAll;
    public GitHash? GitInfo;

    /// <summary>How many seconds a failed bootstrap holds back the next one.</summary>
    public int LoginBufferTime;

    [Authored] private SceneObjectAssetReference panelController = null!;
    [Authored] private PanelTypeAssetReference findRunPanel = null!;
    [Authored] private List<BootstrappingStateDetail> stateDetails = [];

    /// <summary>Raised with the phase, the failed operation's name and the error.</summary>
    public event Action<BootstrappingStateDetail?, string?, Exception>? BootstrappingFailure;

    /// <summary>Raised with the overall progress.</summary>
    public readonly DistinctSubscriberActionEvent<ProgressValue> OnBootstrappingProgressUpdate = new();

    /// <summary>Raised just before a loaded scene comes to life.</summary>
    public event Action? PrepareForSceneSwitch;

    public BootstrappingStateDetail? CurrentStateDetail { get; private set; }

    public BootstrappingOperationPhase CurrentState => CurrentStateDetail?.State ?? BootstrappingOperationPhase.Login;

    public bool IsBootstrapped { get; private set; }

    /// <summary>The seconds until the next bootstrap may start.</summary>
    public float LoginCooldownRemaining { get; private set; }

    public bool CanBootstrap => !IsBootstrapped && LoginCooldownRemaining < 0.1f;

    public bool IsUsingProd => PlayFabSettings.TitleId == ProdPlayFabSharedSettings.TitleId;
    public bool IsUsingDev => PlayFabSettings.TitleId == DevPlayFabSharedSettings.TitleId;

    public ApplicationEnvironment CurrentEnvironment =>
        IsUsingDev ? ApplicationEnvironment.Nonprod : IsUsingProd ? ApplicationEnvironment.Production : ApplicationEnvironment.Unknown;

    public FrameTask BootstrapAsync() => throw new NotImplementedException();

    /// <summary>Brings the game back to the boot screen; returns at once.</summary>
    public void Restart() => throw new NotImplementedException();

    public List<BootstrappingOperation>? CreateOperations() => throw new NotImplementedException();

    public void Update() => throw new NotImplementedException();

    public FrameTask Dispose() => throw new NotImplementedException();
}
