/*
 * Prepares rewarded ads in two steps that meet in adUnits. A bootstrap operation loads the AdUnit
 * assets and keys them by id; Initialize starts the device's ad service, whose completion callback
 * fetches the backend's placements and hands each to the unit of the same name. The assets must be
 * loaded before the placements arrive, or no unit is found for them. A unit without a placement
 * refuses to load ads.
 */
using System.Diagnostics;
using Trailvex.Client.Host;
using Trailvex.Client.Player;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Store;

/// <summary>Starts the ad service and gives each <see cref="AdUnit"/> the details of its placement at the backend.</summary>
public class AdsController : GameController<AdsController>, IInitializableController, IBootstrapController, IAdInitListener
{
    private static readonly ILog log = LogManager.GetLogger(nameof(AdsController));

    public string AdUnitsLabel = "ad-units";
    public string androidGameId = "";
    public string iosGameId = "";
    /// <summary>
    /// AdUnit.TryShow posts this before showing an ad and posts audioUnpauseEvent in a finally
    /// block, so the second follows even when the show throws.
    /// </summary>
    public SoundEvent? audioPauseEvent;
    public SoundEvent? audioUnpauseEvent;

    /// <summary>Keyed by <see cref="AdUnit.androidId"/>.</summary>
    public Dictionary<string, AdUnit> adUnits { get; set; } = [];

    /// <summary>Always on outside the production title.</summary>
    [field: Authored] public bool testMode { get; set; }

    public string gameId => androidGameId;

    /// <summary>
    /// Loading the units is declared as an operation that may not fail, so an exception from
    /// LoadAllAdUnits counts against the bootstrap.
    /// </summary>
    public List<BootstrappingOperation>? CreateOperations() =>
        [new(BootstrappingOperationPhase.GameData, LoadAllAdUnits, nameof(LoadAllAdUnits), 1, allowFailure: false)];

    public async FrameTask LoadAllAdUnits(DecimalProgress progress)
    {
        var start = Stopwatch.GetTimestamp();
        log.Info("Start loading ad units.");
        var units = await Assets.LoadAllAsync<AdUnit>(AdUnitsLabel).WithProgress(progress.Report);
        log.Info($"Finished loading Ad Units in {Durations.MillisecondsSince(start)} ms.");
        // Throws if a unit has a null or empty id, and ToDictionary throws if two units share one.
        // In both cases adUnits keeps its previous content.
        adUnits = units.ToDictionary(unit => unit.androidId is { Length: > 0 } id ? id : throw new InvalidDataException($"The ad unit {unit.Name} has no id."));
        progress.Report(1f);
    }

    public void Initialize()
    {
        // Only ever switches test mode on; with the production title the authored value stands. It
        // has to be settled before the service is started with it below.
        if (!BootstrapperController.Instance.IsUsingProd)
            testMode = true;
        Device.Ads.Initialize(gameId, testMode, this);
    }

    public void OnInitializationComplete()
    {
        if (!Device.Ads.IsInitialized || AuthenticationManagementController.Login == null) // the start has failed meanwhile; the next one asks again
            return;
        log.Info("The ad service's initialization is complete.");
        InitializeAdUnits().Forget();
    }

    public void OnInitializationFailed(string error, string message) => log.Error($"The ad service failed to initialize: {error} - {message}");

    public async FrameTask InitializeAdUnits()
    {
        const string caller = nameof(InitializeAdUnits);
        log.Debug($"{caller} Attempting to load ad units from PlayFab.");
        var answer = await KelvadiPlayFabAPI.GetAdPlacements(new() { AppId = gameId });
        // On an error the units stay as they are: those without details remain uninitialized, and
        // their TryLoad returns false.
        if (!answer.TrySuccess(out var result, out var error))
        {
            log.Error($"{caller} Failed to load ad placements from PlayFab. {error.Error} {error.ErrorMessage}");
            return;
        }

        var placements = result.AdPlacements ?? [];
        log.Debug($"{caller} Successfully loaded {placements.Count} ad placements from PlayFab.");
        foreach (var placement in placements)
        {
            // A placement without a name is looked up as "", which matches nothing because
            // LoadAllAdUnits rejects empty ids. It ends in the warning.
            if (adUnits.TryGetValue(placement.PlacementName ?? "", out var unit))
                unit.Initialize(placement);
            else
                log.Warn($"{caller} Could not find {placement.PlacementName} in adUnits dictionary!");
        }

        // Counts by the units' state, not by this answer, so a unit that got its details in an
        // earlier call isn't missing. With 5 units and 2 lacking details, the log reports 3.
        var missing = adUnits.Values.Where(unit => !unit.isInitialized).Select(unit => unit.Name).ToList();
        log.Debug($"{caller} Successfully initialized {adUnits.Count - missing.Count} ad units!");
        if (missing.Count > 0)
            log.Warn($"{caller} The following ad units could not be initialized, because their ad placement details were not provided by PlayFab: "
                + $"[{string.Join(", ", missing)}]");
        else
            log.Debug($"{caller} All ad units were successfully initialized with the details from PlayFab.");
    }
}
