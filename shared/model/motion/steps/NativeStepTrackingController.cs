using log4net;

namespace RaduruvUvava.NativeStepTracking;

/// <summary>
/// Receives the phone's step counts, from before the first scene until the program ends. The native plugin finds it by
/// the names of its object and of <see cref="OnStepCountReceivedHandler"/>.
/// </summary>
public class NativeStepTrackingController : Component
{
    private const string MotionPermission = "android.permission.ACTIVITY_RECOGNITION";

    private static readonly ILog Log = LogManager.GetLogger(nameof(NativeStepTrackingController));

    public static NativeStepTrackingController? Instance { get; private set; }

    /// <summary>Raised with each new cumulative count, before <see cref="CurrentStepCount"/> changes.</summary>
    public event Action<int>? OnStepCountReceived;

    /// <summary>The last count; 0 before any.</summary>
    public int CurrentStepCount { get; private set; }

    /// <summary>The sensor has been switched on.</summary>
    public bool IsInitialized { get; private set; }

    [BeforeFirstScene(30)]
    public static void InitializeBeforeSceneLoad()
    {
        if (Instance.Exists())
            return;

        NativeStepTrackingService.Reset();
        new SceneObject(nameof(NativeStepTrackingController)).AddComponent<NativeStepTrackingController>();
    }

    public static bool HasMotionPermission() => Device.Permissions.Has(MotionPermission);

    /// <summary>Starts the counting once the permission has been granted.</summary>
    public static void TryInitialize()
    {
        if (Instance.Exists())
            Instance.Initialize();
    }

    /// <summary>Unused: screens ask for the permission themselves.</summary>
    public static void TryRequestMotionPermissions()
    {
        if (!HasMotionPermission())
            Device.Permissions.Request(MotionPermission).Forget();
    }

    public void Initialize()
    {
        if (!HasMotionPermission())
            return;

        if (IsInitialized)
        {
            Log.WarnFormat("{0}: already initialized", nameof(Initialize));
            return;
        }

        try
        {
            NativeStepTrackingService.Initialize();
            StartListening();
            IsInitialized = true;
        }
        catch (Exception e)
        {
            Log.Error($"Initialize: exception caught: {e.Message}", e);
        }
    }

    public void StartListening() => NativeStepTrackingService.StartListening();

    public void StopListening() => NativeStepTrackingService.StopListening();

    /// <summary>Called by the plugin with the cumulative count.</summary>
    public void OnStepCountReceivedHandler(string stepCountString)
    {
        if (!int.TryParse(stepCountString, out var stepCount))
        {
            Log.WarnFormat(
                "{0}: Step count string received could not be parsed as an int: {1}", nameof(OnStepCountReceivedHandler), stepCountString);
            return;
        }

        if (stepCount == CurrentStepCount)
            return;

        OnStepCountReceived?.Invoke(stepCount);
        CurrentStepCount = stepCount;
    }

    protected override void Awake()
    {
        if (Instance.Exists())
        {
            Log.WarnFormat("{0}: Destroying duplicate instance", nameof(Awake));
            SceneObject.Destroy(SceneObject);
            return;
        }

        Instance = this;
        SceneObject.KeepAcrossScenes(SceneObject);
    }

    protected override void Start()
    {
        if (Instance == this)
            Initialize();
    }

    protected override void OnDestroy()
    {
        // Destroying a duplicate must not stop the active instance.
        if (Instance != this)
            return;

        NativeStepTrackingService.Dispose();
        IsInitialized = false;
    }
}
