namespace Trailvex.Client;

/// <summary>Holds an outdated game at the start and says where the new one is.</summary>
public class ClientServerVersionController : GameController<ClientServerVersionController>, IBootstrapController
{
    private static readonly ILog log = LogManager.GetLogger(nameof(ClientServerVersionController));

    [Authored] private List<InstallPlatform> installPlatforms = [];
    [Authored] private string devURL = "";
    [Authored] private string prodURL = "";

    /// <summary>Raised when the game is out of date; the check waits for its subscribers.</summary>
    public readonly DistinctSubscriberAsyncActionEvent OnVersionMismatch = new();

    /// <summary>None until the backend has told it.</summary>
    public string? CurrentServerVersion { get; private set; }

    /// <summary>Where this device gets its updates.</summary>
    public InstallPlatform? UpdatePlatform { get; private set; }

    public bool FailedToMatchVersion { get; private set; }

    public List<BootstrappingOperation>? CreateOperations() => throw new NotImplementedException();
}
