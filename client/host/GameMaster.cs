namespace Trailvex.Client;

/// <summary>The host: owns every controller and service, starts them and drives their work in every frame.</summary>
public class GameMaster : Singleton<GameMaster>
{
    private static readonly ILog log = LogManager.GetLogger(nameof(GameMaster));

    /// <summary>Raised with the new state when the game gains or loses the focus.</summary>
    public static readonly DistinctSubscriberActionEvent<bool> onApplicationFocus = new();

    /// <summary>Raised once, when the game quits.</summary>
    public static event Action? onApplicationQuit;

    internal SoundEvent BootstrapperMusic = null!;
    internal string ControllersLabel = "";
    internal string ServicesLabel = "";

    private List<Asset> controllersAndServices = [];

    /// <summary>Controllers and services can be found.</summary>
    public bool IsInitalized { get; private set; }

    /// <summary>The first set-up has ended.</summary>
    public bool AssetCatalogInitialized { get; private set; }

    public List<IInitializableController> InitializableControllers { get; private set; } = [];
    public List<IBootstrapController> BootstrapControllers { get; private set; } = [];
    public List<IUpdatableController> UpdatableControllers { get; private set; } = [];
    public List<IAlwaysUpdatableController> AlwaysUpdatableControllers { get; private set; } = [];
    public List<IDisposableController> DisposableControllers { get; private set; } = [];

    /// <summary>Loads the controllers and services and sorts them by what they take part in.</summary>
    public async FrameTask SetupControllers()
    {
        throw new NotImplementedException();
    }

    /// <summary>The first controller or service that is a <typeparamref name="T"/>, or none.</summary>
    public T? FindOfType<T>() where T : class => Controllers.OfType<T>().FirstOrDefault();

    public List<T> FindAllOfType<T>() => [.. Controllers.OfType<T>()];

    private List<Asset> Controllers => IsInitalized
        ? controllersAndServices
        : throw new InvalidOperationException("Trying to get a controller/service, but it has not been setup yet!");
}
