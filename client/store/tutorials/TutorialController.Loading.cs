/*
 * Starts loading in `PreBootstrapInitializeAsync` without waiting, so that the rest of the
 * bootstrap can go on meanwhile. The running load is kept in `TutorialsLoadingTask`, and the
 * post-login operation from `CreateOperations` awaits it before it sets the panel references. The
 * pre-bootstrap step therefore has to run before that operation.
 */
using System.Diagnostics;
using Trailvex.Client.Host;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Store;

// The tutorials and their panel stack are loaded while the player logs in.
public partial class TutorialController
{
    /// <summary>The asset label by which the tutorials are loaded.</summary>
    public string TutorialLabel = "tutorials";

    [Authored] private PanelStackSystemAssetReferenece tutorialStack = null!;
    [Authored] private PanelViewControllerProviderAssetReferenece tutorialProvider = null!;
    [Authored] private PanelTypeAssetReference tutorialPanel = null!;

    private FrameTask TutorialsLoadingTask { get; set; }

    public FrameTask PreBootstrapInitializeAsync()
    {
        TutorialsLoadingTask = LoadTutorialsAndTutorialPanelSystemAsync();
        return FrameTask.CompletedTask;
    }

    /// <summary>
    /// A failed load first comes to light in this operation, where the stored task is awaited, and
    /// `allowFailure` is false for it.
    /// </summary>
    public List<BootstrappingOperation>? CreateOperations() =>
        [new(BootstrappingOperationPhase.PostLogin, FinishLoadingTutorials, nameof(LoadTutorialsAndTutorialPanelSystemAsync), 1, allowFailure: false)];

    private async FrameTask LoadTutorialsAndTutorialPanelSystemAsync()
    {
        var start = Stopwatch.GetTimestamp();
        // The four loads run side by side, and the fields are assigned together once all have
        // ended, so a failure in one leaves all four unchanged.
        log.Info("Loading tutorials and tutorial panel stack system components.");
        (tutorials, TutorialStack, TutorialProvider, TutorialPanel) =
            await FrameTask.WhenAll(LoadTutorialsAsync(), tutorialStack.LoadCached(), tutorialProvider.LoadCached(), tutorialPanel.LoadCached());
        // Throws if two tutorials share a name, which makes the whole load fail: names have to be
        // unique, as completion is saved by them too.
        tutorialsByName = tutorials.ToDictionary(tutorial => tutorial.Name);
        log.Info($"Loaded {tutorials.Count} tutorials and the panel stack components in {Durations.MillisecondsSince(start)}ms");
    }

    private async FrameTask<IReadOnlyList<Tutorial>> LoadTutorialsAsync()
    {
        log.Info("Loading tutorials list");
        var start = Stopwatch.GetTimestamp();
        var loaded = await Assets.LoadAllAsync<Tutorial>(TutorialLabel);
        log.Info($"Loaded {loaded.Count} tutorials in {Durations.MillisecondsSince(start)}ms.");
        return loaded;
    }

    /// <summary>
    /// Loads the list alone, for `MarkAll` when `tutorials` is null, as it is after `Dispose`.
    /// </summary>
    private async FrameTask LoadTutorials()
    {
        log.Info("Loading tutorials");
        tutorials = await Assets.LoadAllAsync<Tutorial>(TutorialLabel);
        log.Info($"Loaded {tutorials.Count} tutorials");
    }

    private async FrameTask FinishLoadingTutorials()
    {
        await TutorialsLoadingTask;
        await SetupTutorialUI();
    }

    private async FrameTask SetupTutorialUI() => (TutorialStack, TutorialProvider, TutorialPanel) =
        await FrameTask.WhenAll(tutorialStack.LoadCached(), tutorialProvider.LoadCached(), tutorialPanel.LoadCached());
}
