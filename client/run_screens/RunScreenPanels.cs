using Trailvex.Client.Datastore;
using Trailvex.Client.Events;
using Trailvex.Client.Host;
using Trailvex.Client.Map;
using Trailvex.Client.Matchmaking;
using Trailvex.Client.Missions;
using Trailvex.Client.Player;
using Trailvex.Client.PlayerScreens;
using Trailvex.Client.Run;
using Trailvex.Client.Screens;
using Trailvex.Client.Services;
using Trailvex.Client.Social;
using Trailvex.Client.Store;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.RunScreens;

/// <summary>The panels of a run, from its start to its summary.</summary>
[Panels]
public static class RunScreenPanels
{
    [Panel<ActiveRunBattlePVC, ActiveRunBattlePV>(StackName.Main)]
    public const string Battle = "panels/Battle";

    [Panel<RunBattleMissionInfoPVC, RunBattleMissionInfoPV>(StackName.Main)]
    public const string MissionInfo = "panels/MissionInfo";

    [Panel<RunStartPVC, RunStartPV>(StackName.Main)]
    public const string RunStart = "panels/RunStart";

    [Panel<RunPausedPVC, RunPausedPV>(StackName.Main)]
    public const string RunPaused = "panels/RunPaused";

    [Panel<RunFinishedPVC, RunFinishedPV>(StackName.Main)]
    public const string RunFinished = "panels/RunFinished";

    [Panel<RunSummaryPVC, RunSummaryPV>(StackName.Main)]
    public const string RunSummary = "panels/RunSummary";
}
