/*
 * Decides whether a finished run gets its own screen, fills that screen, and picks the way out of
 * it. Awake subscribes to the run controller's RunEnded event, and OnRunEnded pushes the screen
 * only for the end reasons listed in the settings. ViewWillAppear then sets the title from the
 * last run's details and a random tip, and has the battle controller update the daily tasks.
 * OnContinue leads to the summary, or to the home screen after a pace test.
 */
using Trailvex.Client.Datastore;
using Trailvex.Client.Matchmaking;
using Trailvex.Client.Missions;
using Trailvex.Client.Run;
using Trailvex.Client.Screens;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.RunScreens;

/// <summary>Pushes itself when a run ends, and continues to the summary.</summary>
public class RunFinishedPVC : KelvadiPVCBehaviour<RunFinishedPV>
{
    internal RunFinishedSettings settings = Assets.Get<RunFinishedSettings>("texts/RunFinished");

    private readonly PanelTypeAssetReference activeRunBattlePanel = new(RunScreenPanels.Battle);
    private readonly PanelTypeAssetReference MainPanel = new(HomePanels.Home);

    private readonly PanelTypeAssetReference lobbyPanel = new(MatchmakingPanels.Lobby);

    private static MissionAreasListHandler.ESpecializedLobbyState specializedLobbyState =>
        DataStore.GetOrDefault(DataPaths.specializedLobbyPath, MissionAreasListHandler.ESpecializedLobbyState.None);

    /// <summary>A pace test has no summary.</summary>
    public static bool ShouldSkipRunSummary(MissionAreasListHandler.ESpecializedLobbyState state) =>
        state == MissionAreasListHandler.ESpecializedLobbyState.FTUEPaceTesting;

    public override async FrameTask ViewWillAppear()
    {
        await base.ViewWillAppear();
        // Without details of a run the title keeps its present text.
        if (activeRunController.LastRunDetails is { } details)
            View!.TitleDisplay.Text = TitleFor(details);
        // A missing or empty list gives an empty tip, so a random index is drawn only when there
        // is something to pick.
        View!.TipDisplay.Text = settings.tipsList is { Count: > 0 } tips ? tips[Randomness.Effects.Next(tips.Count)] : "";
        await ShowGameEvents();
    }

    public async FrameTask OnContinue()
    {
        // The data store's lobby request is reset once the lobby is built, so ask the lobby too.
        var lobby = await pvcHelper.GetMainPVC<LobbyPVC>(lobbyPanel);
        // Either source is enough to skip the summary. A lobby controller that is not found counts
        // as the enum's default value.
        if (!ShouldSkipRunSummary(specializedLobbyState) && !ShouldSkipRunSummary(lobby?.LastBuiltLobby ?? default))
        {
            View!.panelPusher.Push();
            return;
        }

        await FrameTask.Yield(FrameStep.Update);
        await pvcHelper.ClearThenPushMain(MainPanel);
    }

    /// <summary>The summary lists the daily tasks that the run has advanced.</summary>
    protected override async FrameTask ShowGameEvents() =>
        await (await pvcHelper.GetMainPVC<ActiveRunBattlePVC>(activeRunBattlePanel))!.CheckAndUpdateTaskDetails();

    protected override void Awake()
    {
        base.Awake();
        activeRunController.RunEnded += OnRunEnded;
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        // The run controller can be gone before this object when a scene is torn down, so it is
        // checked before the handler is removed.
        if (activeRunController.Exists())
            activeRunController.RunEnded -= OnRunEnded;
    }

    /// <summary>
    /// The order of the arms matters. A run that reached its end counts as done if it had no
    /// objectives or if at least one succeeded: one success out of three gives "You did it". With
    /// three failures the guard fails and the second arm gives "That's the time".
    /// </summary>
    private static string TitleFor(PostRunDetails run) => run.RunEndReason switch
    {
        RunEndReason.GameEnd when run.GameEndDetail is not { MissionObjectives: { Count: > 0 } all } || all.Exists(one => one.Success) => "You did it",
        RunEndReason.GameEnd or RunEndReason.GameEnd_ExceededEndTimeThreshold => "That's the time",
        _ => "Home it is",
    };

    private void OnRunEnded(ActiveRun run)
    {
        // The details must already be stored when the event is raised; without them the screen
        // does not come up.
        if (activeRunController.LastRunDetails is { } details && settings.DisplayForReasons.Contains(details.RunEndReason))
            pvcHelper.PushMain(this).Forget();
    }
}
