using Trailvex.Client.Datastore;
using Trailvex.Client.Matchmaking;
using Trailvex.Client.Missions;
using Trailvex.Client.Run;
using Trailvex.Client.Screens;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.RunScreens;

/// <summary>Comes up by itself when a run has ended, and leads on to what it has brought.</summary>
public class RunFinishedPVC : KelvadiPVCBehaviour<RunFinishedPV>
{
    /// <summary>What is said when. The other ends have screens of their own.</summary>
    private static readonly Dictionary<RunEndReason, string> DisplayForReasons = new()
    {
        [RunEndReason.GameEnd] = "You did it",
        [RunEndReason.GameEnd_ExceededEndTimeThreshold] = "That's the time",
        [RunEndReason.Quit_Running] = "Home it is",
    };

    private static readonly List<string> tipsList =
    [
        "Walk for three minutes before you sit down. Your legs will thank you tomorrow.",
        "Drink a glass of water now, not when you remember it.",
        "Pulses and fragments are yours even if you close the game.",
        "Sore tomorrow? Run slow then. Slow has a skill of its own.",
        "Hang up your shoes where you will see them.",
        "Two easy runs a week wake more of the valley than one hard one.",
        "Stretch while the kettle boils. Ketil swears by it.",
        "That road will fall asleep again. Take your time, it snores slowly.",
    ];

    private readonly PanelTypeAssetReference activeRunBattlePanel = new(RunScreenPanels.Battle);
    private readonly PanelTypeAssetReference MainPanel = new(HomePanels.Home);

    private readonly PanelTypeAssetReference lobbyPanel = new(MatchmakingPanels.Lobby);

    private static MissionAreasListHandler.ESpecializedLobbyState specializedLobbyState =>
        DataStore.GetOrDefault(DataPaths.specializedLobbyPath, MissionAreasListHandler.ESpecializedLobbyState.None);

    /// <summary>A run that only tries out a pace gets no summary.</summary>
    public static bool ShouldSkipRunSummary(MissionAreasListHandler.ESpecializedLobbyState state) =>
        state == MissionAreasListHandler.ESpecializedLobbyState.FTUEPaceTesting;

    /// <summary>The run may have moved the live events.</summary>
    public override List<Task> LoadRequirements() => [eventsController.GetGameEvents(ignoreCache: true).AsTask()];

    public override async FrameTask ViewWillAppear()
    {
        await base.ViewWillAppear();
        var battle = await pvcHelper.GetMainPVC<ActiveRunBattlePVC>(activeRunBattlePanel);
        if (activeRunController.LastRunDetails is { } details)
            View!.TitleDisplay.Text = DisplayForReasons.GetValueOrDefault(details.RunEndReason, "");
        View!.TipDisplay.Text = tipsList[Randomness.Effects.Next(tipsList.Count)];
        await battle!.CheckAndUpdateTaskDetails();
    }

    public async FrameTask OnContinue()
    {
        // The lobby forgets the request once it is built.
        var lobby = await pvcHelper.GetMainPVC<LobbyPVC>(lobbyPanel);
        if (!ShouldSkipRunSummary(specializedLobbyState) && !ShouldSkipRunSummary(lobby?.LastBuiltLobby ?? default))
        {
            View!.panelPusher.Push();
            return;
        }

        await FrameTask.Yield(FrameStep.Update);
        await pvcHelper.ClearThenPushMain(MainPanel);
    }

    protected override void Awake()
    {
        base.Awake();
        activeRunController.RunEnded += OnRunEnded;
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        if (activeRunController.Exists())
            activeRunController.RunEnded -= OnRunEnded;
    }

    private void OnRunEnded(ActiveRun run)
    {
        if (activeRunController.LastRunDetails is { } details && DisplayForReasons.ContainsKey(details.RunEndReason))
            pvcHelper.PushMain(this).Forget();
    }
}
