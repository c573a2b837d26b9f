/*
 * Loads the configurations that decide whether the player's next run is a first-time run, and
 * answers that question from them. CreateOperations hands LoadContent to the bootstrapping, and
 * LoadContent fills FTUEConfigs. IsMatchingWithFTUE searches that list through tutorialController,
 * so it needs Initialize first and finds nothing until the load is done. Dispose releases the
 * cached assets.
 */
using System.Diagnostics.CodeAnalysis;
using Trailvex.Client.Host;
using Trailvex.Client.Run;
using Trailvex.Client.Store;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Matchmaking;

/// <summary>Finds a match for a run and joins it.</summary>
public partial class MatchmakingController : GameController<MatchmakingController>, IInitializableController, IBootstrapController, IDisposableController
{
    private static readonly ILog log = LogManager.GetLogger(nameof(MatchmakingController));

    /// <summary>Raised when the player has rejoined a running match.</summary>
    [NotAuthored] public Action? RejoinedMatch;

    /// <summary>The asset label that every <see cref="FTUEConfiguration"/> carries.</summary>
    [Authored, RequireLabel] private string ftueConfigLabel = "first-runs";

    [Authored] private LocalSimConfigAssetReferenece defaultLocalSimConfig = null!;
    [Authored] private List<LocalSimConfig> localSimConfigs = [];

    private TutorialController tutorialController = null!;
    private LocalSimController localSimController = null!;
    private DownstreamController downstreamController = null!;

    public List<FTUEConfiguration> FTUEConfigs { get; set; } = [];

    public void Initialize()
    {
        tutorialController = TutorialController.Instance;
        localSimController = LocalSimController.Instance;
        downstreamController = DownstreamController.Instance;
    }

    /// <summary>
    /// Passes LoadContent as a method, so nothing loads until the caller runs the operation.
    /// </summary>
    public List<BootstrappingOperation> CreateOperations() =>
        [new(BootstrappingOperationPhase.Regular, LoadContent, nameof(LoadContent), 1, allowFailure: false)];

    public async FrameTask LoadContent()
    {
        log.Info("Loading default local sim");
        await defaultLocalSimConfig.LoadCached();
        log.Info("Loaded default local sim");
        // A fresh list drops the entries of an earlier load; without it, a second run would append
        // each configuration again.
        FTUEConfigs = [];
        log.Info("Loading FTUE configurations");
        FTUEConfigs.AddRange(await Assets.LoadAllAsync<FTUEConfiguration>(ftueConfigLabel));
        log.Info($"Loaded {FTUEConfigs.Count} FTUE configs");
    }

    /// <summary>
    /// Releases one after another, the default first. FTUEConfigs keeps its entries until the next
    /// LoadContent replaces the list.
    /// </summary>
    public async FrameTask Dispose()
    {
        await defaultLocalSimConfig.ReleaseCached();
        foreach (var config in FTUEConfigs)
            await config.ReleaseCachedAssetReferencesAsync();
        foreach (var config in localSimConfigs)
            await config.ReleaseCachedAssetReferencesAsync();
    }

    /// <summary>True when the player's next run is a first-time run: one of a configuration's tutorials can still show.</summary>
    public bool IsMatchingWithFTUE([NotNullWhen(true)] out FTUEConfiguration? ftueConfig)
    {
        // The first match in list order wins, and a configuration without tutorials never matches.
        // If A's tutorials can't show but one of B's can, B is returned.
        ftueConfig = FTUEConfigs.Find(config => config.Tutorials.Any(tutorialController.CanShow));
        return ftueConfig != null;
    }
}
