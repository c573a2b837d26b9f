using Trailvex.Client.UI;

namespace Trailvex.Client.RunScreens;

/// <summary>The panels of a run, from its start to its summary.</summary>
[Panels]
public static class RunScreenPanels
{
    [Panel<ActiveRunBattlePVC, ActiveRunBattlePV>(StackName.Main)]
    public const string Battle = "panels/Battle";

    [Panel<RunBattleMissionInfoPVC, RunBattleMissionInfoPV>(StackName.Main)]
    public const string MissionInfo = "panels/MissionInfo";

    /// <summary>Not on the main stack, so that its tutorial frames parts of the battle screen.</summary>
    [Panel<RunStartPVC, RunStartPV>(StackName.Critical)]
    public const string RunStart = "panels/RunStart";

    [Panel<RunPausedPVC, RunPausedPV>(StackName.Main)]
    public const string RunPaused = "panels/RunPaused";

    [Panel<RunFinishedPVC, RunFinishedPV>(StackName.Main)]
    public const string RunFinished = "panels/RunFinished";

    [Panel<RunSummaryPVC, RunSummaryPV>(StackName.Main)]
    public const string RunSummary = "panels/RunSummary";
}
