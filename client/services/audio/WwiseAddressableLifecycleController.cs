/*
 * Starts loading one list of sound banks in the background before login, then has the bootstrap
 * wait for that load before it loads a second list. PreBootstrapInitializeAsync stores the running
 * task, and BootstrapPhaseFinishLoadingSoundBanksAsync, run as a bootstrapping operation, awaits
 * it. The task, its progress and the flag that bootstrapping has begun are static, so they outlive
 * a single controller.
 */
using Trailvex.Client.Host;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Services;

/// <summary>Loads the sound banks that the player's situation needs. A loaded bank stays for the life of the process.</summary>
public partial class WwiseAddressableLifecycleController : GameController<WwiseAddressableLifecycleController>,
    IPreBootstrapInitializableController, IBootstrapController, IDisposableController
{
    private static readonly ILog log = LogManager.GetLogger(nameof(WwiseAddressableLifecycleController));

    /// <summary>Loaded in the background, before any login.</summary>
    public List<Bank> PreBootstrapBanks = [];

    public List<Bank> BanksToLoadDuringBootstrapping = [];

    private static DecimalProgress? PreBootstrapBanksLoadingProgress { get; set; }
    private static FrameTask? PreBootstrapBanksLoadingTask { get; set; }
    private static bool StartedBootstrapping { get; set; }

    public FrameTask PreBootstrapInitializeAsync()
    {
        log.Info($"{nameof(PreBootstrapInitializeAsync)} waiting for Wwise init sound bank to finish loading.");
        var loading = BeginLoadingAllPreBootstrapSoundbanksAsync();
        // Stored so that the sound phase can await this same load. The method itself returns
        // without awaiting it, so the banks don't hold up the caller.
        PreBootstrapBanksLoadingTask = loading;
        loading.Forget();
        return FrameTask.CompletedTask;
    }

    /// <summary>
    /// The first operation gets the count of both lists because it covers both loads: 3 background
    /// banks and 2 others give 5. The lists must be filled before this call for the count to be
    /// right.
    /// </summary>
    public List<BootstrappingOperation> CreateOperations() =>
    [
        new(
            BootstrappingOperationPhase.Sound,
            BootstrapPhaseFinishLoadingSoundBanksAsync,
            nameof(BootstrapPhaseFinishLoadingSoundBanksAsync),
            PreBootstrapBanks.Count + BanksToLoadDuringBootstrapping.Count,
            allowFailure: false),
        new(BootstrappingOperationPhase.Sound, RegisterAllChangeListeners, nameof(RegisterAllChangeListeners), allowFailure: false),
        new(BootstrappingOperationPhase.Last, StartTheAsyncSoundbankManagementRoutine, nameof(StartTheAsyncSoundbankManagementRoutine), allowFailure: false),
    ];

    public FrameTask Dispose()
    {
        StopTheAsyncSoundbankManagementRoutine();
        UnregisterAllChangeListeners();
        // Before bootstrapping has begun, the background load is left in place, so that a later
        // bootstrap can still await it. Afterwards the task is dropped, and the next bootstrap
        // logs a warning and goes on without it unless PreBootstrapInitializeAsync has run again.
        if (StartedBootstrapping)
            (PreBootstrapBanksLoadingTask, StartedBootstrapping) = (null, false);
        return FrameTask.CompletedTask;
    }

    public FrameTask BeginLoadingAllPreBootstrapSoundbanksAsync()
    {
        const string name = nameof(BeginLoadingAllPreBootstrapSoundbanksAsync);
        PreBootstrapBanksLoadingProgress = new();
        if (PreBootstrapBanks.Count == 0)
        {
            log.Info($"{name} - There are no sound banks to begin loading in the background for the pre-bootstrap init stage.");
            // With nothing to load, this half must still count as done, or the second list could
            // bring the combined progress no further than 0.5.
            PreBootstrapBanksLoadingProgress.Report(1f);
            return FrameTask.CompletedTask;
        }

        var loading = InternalLoadListOfSoundBanksAsync(PreBootstrapBanks, PreBootstrapBanksLoadingProgress);
        log.Info($"{name} - Began loading process for {PreBootstrapBanks.Count} sound banks in the background.");
        return loading;
    }

    /// <summary>Waits for the background load, then loads the bootstrap's own banks. Each of the two is half of the progress.</summary>
    public async FrameTask BootstrapPhaseFinishLoadingSoundBanksAsync(DecimalProgress progress)
    {
        const string name = nameof(BootstrapPhaseFinishLoadingSoundBanksAsync);
        StartedBootstrapping = true;
        var backgroundProgress = PreBootstrapBanksLoadingProgress ??= new();
        var finishLoadingProgress = new DecimalProgress();
        // Background progress made before this point isn't lost: the handler reads both current
        // values whenever either one changes.
        backgroundProgress.OnProgressChanged += OnProgressUpdate;
        finishLoadingProgress.OnProgressChanged += OnProgressUpdate;
        try
        {
            if (PreBootstrapBanksLoadingTask is { } backgroundLoad)
            {
                log.Info($"{name} - Waiting for the pre-bootstrap loading to finish.");
                await backgroundLoad;
            }
            else
            {
                log.Warn($"{name} - The pre-bootstrap audio banks loading task appears to have not started even though bootstrapping has started.");
            }

            if (BanksToLoadDuringBootstrapping.Count == 0)
            {
                log.Info($"{name} - No additional soundbanks need to be loaded as part of the bootstrapping audio phase.");
                return;
            }

            var loading = InternalLoadListOfSoundBanksAsync(BanksToLoadDuringBootstrapping, finishLoadingProgress);
            log.Info($"{name} - Began loading {BanksToLoadDuringBootstrapping.Count} sound banks for bootstrapping operation.");
            await loading;
            log.Info($"{name} - {BanksToLoadDuringBootstrapping.Count} soundbank loading operations have completed.");
        }
        finally
        {
            // The background progress is static, so a handler left on it would keep reporting into
            // this run's progress object. This block also runs on the early return and when a load
            // fails, so the progress ends at 1 in those cases too.
            backgroundProgress.OnProgressChanged -= OnProgressUpdate;
            finishLoadingProgress.OnProgressChanged -= OnProgressUpdate;
            progress.Report(1f);
        }

        // Background banks done and the others half loaded give (1 + 0.5) / 2 = 0.75.
        void OnProgressUpdate(DecimalProgress changed) => progress.Report((backgroundProgress.Current.Value + finishLoadingProgress.Current.Value) / 2);
    }
}
