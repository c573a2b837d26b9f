using System.Diagnostics;
using System.Diagnostics.CodeAnalysis;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Host;

/// <summary>The host: owns every controller and service, starts them and drives their work in every frame.</summary>
public class GameMaster : Singleton<GameMaster>
{
    private static readonly ILog log = LogManager.GetLogger(nameof(GameMaster));

    internal SoundEvent? BootstrapperMusic;
    internal string ControllersLabel = "controllers";
    internal string ServicesLabel = "services";

    private List<Asset> controllersAndServices = [];

    /// <summary>Raised with the new state when the game gains or loses the focus.</summary>
    [SuppressMessage("Usage", "CA2211", Justification = "A struct that subscribers change with += and -=, so it has to be a field.")]
    public static DistinctSubscriberActionEvent<bool> onApplicationFocus;

    /// <summary>Raised once, when the game quits.</summary>
    public static event Action? onApplicationQuit;

    /// <summary>True once the controllers and services are loaded and can be looked up.</summary>
    public bool IsInitalized { get; private set; }

    /// <summary>The first set-up has ended.</summary>
    public bool AssetCatalogInitialized { get; private set; }

    public List<IInitializableController> InitializableControllers { get; private set; } = [];
    public List<IBootstrapController> BootstrapControllers { get; private set; } = [];
    public List<IUpdatableController> UpdatableControllers { get; private set; } = [];
    public List<IAlwaysUpdatableController> AlwaysUpdatableControllers { get; private set; } = [];
    public List<IDisposableController> DisposableControllers { get; private set; } = [];

    /// <summary>Loads the controllers and services and groups them by the lifecycle interfaces that they implement.</summary>
    public async FrameTask SetupControllers()
    {
        controllersAndServices = [];
        SortControllers();
        log.Info("GameMaster.SetupControllers: Loading controller and service instances");
        var start = Stopwatch.GetTimestamp();
        string[] labels = [ServicesLabel, ControllersLabel];
        var load = Assets.LoadAllAsync<Asset>(labels);
        var megabytes = Math.Truncate(await Assets.GetDownloadSizeAsync(labels) / 10_000m) / 100;
        log.Info($"GameMaster.SetupControllers: controllers-services download size is {megabytes}MB");
        var loaded = await load;
        log.Info($"GameMaster.SetupControllers: Controllers and services loaded in {Durations.MillisecondsSince(start)}ms.");
        await Take(loaded);
    }

    /// <summary>The first controller or service that is a <typeparamref name="T"/>, or null.</summary>
    public T? FindOfType<T>() where T : class => AllControllers.OfType<T>().FirstOrDefault();

    /// <summary>Every controller or service that is a <typeparamref name="T"/>, in the order of their loading.</summary>
    public List<T> FindAllOfType<T>() => [.. AllControllers.OfType<T>()];

    /// <summary>Registers loaded controllers and services, and awaits their pre-bootstrap initialisation.</summary>
    internal async FrameTask Take(IEnumerable<Asset> loaded)
    {
        controllersAndServices.AddRange(loaded.Distinct());
        var start = Stopwatch.GetTimestamp();
        await FrameTask.WhenAll(
            controllersAndServices.OfType<IPreBootstrapInitializableController>().Select(controller => controller.PreBootstrapInitializeAsync()));
        log.Info(
            $"GameMaster.SetupControllers: {nameof(IPreBootstrapInitializableController)}s pre-init completed after {Durations.MillisecondsSince(start)}ms.");
        IsInitalized = true;
        SortControllers();
    }

    /// <summary>Keeps the host across scenes, and makes it the emitter of sounds that have no object of their own.</summary>
    protected override void Awake()
    {
        SceneObject.KeepAcrossScenes(SceneObject);
        SceneObject.Tag = WWiseHelper.GlobalObjectTag;
    }

    protected override void OnEnable()
    {
        if (BootstrapperMusic == null) // the gallery has none
            return;
        log.Info("Starting Bootstrapper music!!");
        WWiseHelper.PostEventWithoutCallback(BootstrapperMusic);
    }

    protected override void Start() => StartAsync().Forget();

    protected override void Update()
    {
        if (!IsInitalized || !Loop.IsPlaying)
            return;

        Run(AlwaysUpdatableControllers, controller => controller.Update(), "'s (always) update loop");
        if (BootstrapperController.Instance is { IsBootstrapped: true })
            Run(UpdatableControllers, controller => controller.Update(), "'s update loop");
    }

    protected override void OnApplicationFocus(bool focused) => onApplicationFocus.Invoke(focused);

    protected override void OnApplicationQuit()
    {
        base.OnApplicationQuit();
        onApplicationQuit?.Invoke();
        // The loop keeps running frames until these tasks have completed.
        foreach (var controller in DisposableControllers)
            DisposeAtEnd(controller).Forget();
    }

    protected override void OnDestroy() => (onApplicationFocus, onApplicationQuit) = (default, null);

    private static async FrameTask DisposeAtEnd(IDisposableController controller)
    {
        try
        {
            await controller.Dispose();
        }
        catch (Exception e)
        {
            log.Error($"{controller.GetType().Name}'s Dispose() has thrown an exception. Continuing...", e);
        }
    }

    private List<Asset> AllControllers => IsInitalized
        ? controllersAndServices
        : throw new InvalidOperationException("Trying to get a controller/service, but it has not been setup yet!");

    private async FrameTask StartAsync()
    {
        log.Info("GameMaster.StartAsync: Waiting for the player to confirm the content download...");
        await FrameTask.WaitUntil(() => OskelPlayerPrefs.AddressablesConfirmation);
        log.Info("GameMaster.StartAsync: Starting...");
        (IsInitalized, AssetCatalogInitialized) = (false, false);
        (Device.App.NeverSleep, Device.App.FullScreen, Device.App.RunInBackground) = (true, false, true);

        log.Info("GameMaster.StartAsync: Initializing the asset catalog...");
        var start = Stopwatch.GetTimestamp();
        var catalog = Assets.InitializeAsync();
        await catalog;
        log.Info($"GameMaster.StartAsync: Asset catalog initialized: {catalog.Status} after {Durations.MillisecondsSince(start)}ms.");

        await SetupControllers();
        AssetCatalogInitialized = true;
        log.Info(LoggingController.Instance.GenerateDeviceInfo());
    }

    private void SortControllers()
    {
        InitializableControllers = [.. controllersAndServices.OfType<IInitializableController>()];
        BootstrapControllers = [.. controllersAndServices.OfType<IBootstrapController>()];
        UpdatableControllers = [.. controllersAndServices.OfType<IUpdatableController>()];
        AlwaysUpdatableControllers = [.. controllersAndServices.OfType<IAlwaysUpdatableController>()];
        DisposableControllers = [.. controllersAndServices.OfType<IDisposableController>()];
    }

    /// <summary>Updates each controller. One that throws is not updated again, and the rest are skipped in this frame.</summary>
    private static void Run<T>(List<T> controllers, Action<T> update, string loop) where T : class
    {
        foreach (var controller in controllers)
        {
            try
            {
                update(controller);
            }
            catch (Exception e)
            {
                log.Error($"{controller.GetType().Name}{loop} has thrown an exception. Removing from further updates", e);
                controllers.Remove(controller);
                return;
            }
        }
    }
}
