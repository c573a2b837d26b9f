/*
 * Connects the battle screen to the run: events from the run and downstream controllers are
 * handled here and change the dashboards of View. SetUpDashboards initializes the dashboards and
 * shows the team, and EnterFirstStates then puts each dashboard in its first state. State changes
 * pass through turn queues, one per dashboard. teammatesSkills remembers skill events, so that
 * ShowTeamWithSkills can rebuild the team list and then show the skills again. Subscribe and
 * Unsubscribe bound the time in which events arrive.
 */
using Trailvex.Client.Host;
using Trailvex.Client.Matchmaking;
using Trailvex.Client.Player;
using Trailvex.Client.Run;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.RunScreens;

// Dashboard setup and state changes, and the screen's event subscriptions.
public partial class ActiveRunBattlePVC
{
    /// <summary>
    /// With a queue for each dashboard, changes to one keep their order, while a slow change on one
    /// doesn't hold up the others.
    /// </summary>
    private readonly TurnQueue objectiveTurns = new();
    private readonly TurnQueue playerTurns = new();
    private readonly TurnQueue partyTurns = new();

    public void SetInitialPlayerList(
        IEnumerable<BasePlayerDetail>? players,
        RunningPlayerListItem.EmptyMode startingDisplayMode,
        bool isInParty,
        bool isLocalPlayerReady,
        bool allowGearChange)
    {
        var dashboard = View!.PartyDashboard;
        var list = dashboard.playerList;
        dashboard.teammate1SkillIcon.Clear();
        dashboard.teammate2SkillIcon.Clear();
        // In a party, empty slots show an invitation whatever mode the caller asked for.
        var emptyMode = isInParty ? RunningPlayerListItem.EmptyMode.Invite : startingDisplayMode;
        foreach (var player in list.Restart(players, emptyMode, isLocalPlayerReady, allowGearChange))
        {
            list.FillPlayerIntoAnySlot(player, isReady: false, allowGearChange: false);
            IconOf(player.TitleId).SetGearAsync(player.Gear, View.ShowsTeammateIcons).Forget();
        }
    }

    public void OnPlayerJoined(PlayerJoinDetail playerJoinDetail)
    {
        if (View == null)
            return;
        var player = playerJoinDetail.Player!;
        View.PartyDashboard.playerList.FillPlayerIntoAnySlot(player);
        // The local player takes a slot in the list but has no teammate icon, and IconOf would
        // return one of the two icons for any id.
        if (player.TitleId != PlayerController.Instance.Id)
            IconOf(player.TitleId).SetGearAsync(player.Gear, View.ShowsTeammateIcons).Forget();
    }

    public void OnPlayerLeft(PlayerLeaveDetail playerLeaveDetail)
    {
        if (View == null)
            return;
        var titleId = playerLeaveDetail.Player?.TitleId;
        View.PartyDashboard.playerList.EmptyPlayerSlot(titleId, RunningPlayerListItem.EmptyMode.Nothing);
        if (titleId != PlayerController.Instance.Id)
            IconOf(titleId).Clear();
    }

    /// <summary>Arrives after a reconnect: somebody may have left meanwhile.</summary>
    private void OnPlayerList(PlayerListDetail detail)
    {
        if (View == null)
            return;
        hasReconnected = true;
        // The filter keeps every remembered skill. The rows are rebuilt from
        // activeRunController.Team, not from the detail.
        ShowTeamWithSkills(_ => true);
    }

    /// <summary>
    /// An id other than remotePlayer1 yields the second icon, so the join and leave handlers rule
    /// out the local player first.
    /// </summary>
    private TeammateSkillIcon IconOf(string? titleId)
    {
        var dashboard = View!.PartyDashboard;
        return titleId == remotePlayer1 ? dashboard.teammate1SkillIcon : dashboard.teammate2SkillIcon;
    }

    /// <summary>
    /// View must already be set, since ShowTeam reaches the player list through it and not through
    /// the parameter. The dashboards are initialized before they receive gear, health and players.
    /// </summary>
    private void SetUpDashboards(ActiveRunBattlePV view)
    {
        view.ObjectiveDashboard.Initialize();
        view.PartyDashboard.Initialize();
        view.PlayerDashboard.Initialize();
        view.PlayerDashboard.UpdateGear(PlayerController.Instance.EquippedGear);
        view.ObjectiveDashboard.SetHealth(100, 100);
        var health = activeRunController.StartingTeamHealth;
        view.PartyDashboard.SetHealth(health, health);
        ShowTeam();
    }

    private void ShowTeam()
    {
        // The skills are forgotten together with the icons that SetInitialPlayerList clears, so a
        // caller that wants them back has to copy them first.
        teammatesSkills.Clear();
        SetInitialPlayerList(
            activeRunController.Team, RunningPlayerListItem.EmptyMode.Nothing, isInParty: false, isLocalPlayerReady: false, allowGearChange: false);
    }

    /// <summary>The team's icons and rows forget their skills while another screen covers them.</summary>
    private void ShowTeamWithSkills(Func<SkillEffectAppliedDetail, bool> isRunning)
    {
        // ToList takes the copy now. Without it the query would run only in the loop below, after
        // ShowTeam has emptied teammatesSkills, and find nothing.
        var running = teammatesSkills.Values.Where(isRunning).ToList();
        ShowTeam();
        foreach (var start in running)
            ShowPlayersSkill(start).Forget();
    }

    private async FrameTask EnterFirstStates(ActiveRunBattlePV view)
    {
        // Awaiting each step makes the dashboards enter one after another, objective, party, then
        // player, although their queues are independent.
        await SwitchObjective(view.ObjectiveDashboard.BetweenObjectives);
        await partyTurns.Run(async () => await view.PartyDashboard.SwitchStates(view.PartyDashboard.Alive));
        await SwitchPlayer(view.PlayerDashboard.Exposition);
    }

    /// <summary>Queues the state change: a defeated enemy's exit takes a second, and a change requested meanwhile must not be lost.</summary>
    private FrameTask SwitchObjective(DashboardState state) => objectiveTurns.Run(async () => await View!.ObjectiveDashboard.SwitchStates(state));

    /// <summary>
    /// View is read when the turn comes, not when the change is requested.
    /// </summary>
    private FrameTask SwitchPlayer(DashboardState state) => playerTurns.Run(async () => await View!.PlayerDashboard.SwitchStates(state));

    /// <summary>
    /// Each handler added here is removed in Unsubscribe, and a new one needs both lines. A second
    /// call without Unsubscribe in between would make every handler run twice per event.
    /// </summary>
    private void Subscribe()
    {
        activeRunController.RunEnded += OnRunEnded;
        GameMaster.onApplicationFocus += ApplicationFocusChanged;
        activeRunController.RunResumedAfterReconnect += OnRunResumedAfterReconnect;
        downstreamController.PlayerList += OnPlayerList;
        downstreamController.PlayerJoin += OnPlayerJoined;
        downstreamController.PlayerLeave += OnPlayerLeft;
        downstreamController.EnemyObjectiveUpdate += OnEnemyObjectiveUpdate;
        downstreamController.SetBaselineObjectiveUpdate += OnSetBaselineObjectiveUpdate;
        downstreamController.OutroObjectiveUpdate += OnOutroObjectiveUpdate;
        downstreamController.IntroObjectiveUpdate += OnIntroObjectiveUpdate;
        downstreamController.ExpositionObjectiveUpdate += OnExpositionObjectiveUpdate;
        downstreamController.CollectionObjectiveUpdate += OnCollectionObjectiveUpdate;
        downstreamController.CollectionItemEarnedUpdate += OnCollectionItemEarned;
        downstreamController.ObjectiveProgressUpdate += ObjectiveCheckpointProgressUpdateHandler;
        downstreamController.SkillEffectApplied += OnSkillTrigger;
    }

    private void OnRunEnded(ActiveRun run) => UnsubscribeAfterRun();

    /// <summary>While the run goes on, the dashboards follow it also behind another screen.</summary>
    private void UnsubscribeAfterRun()
    {
        // Both conditions have to hold: a run that ends while the screen is visible keeps its
        // handlers for now, and so does a hidden screen while the run goes on.
        if (!IsVisible && !activeRunController.IsRunning)
            Unsubscribe();
    }

    /// <summary>
    /// Also removes the BattleRunStatus and speed logging handlers, which Subscribe doesn't add.
    /// Removing a handler that isn't attached does nothing.
    /// </summary>
    private void Unsubscribe()
    {
        GameMaster.onApplicationFocus -= ApplicationFocusChanged;
        // The check comes first so that Instance is read only when there is one.
        if (SpeedLogController.InstanceExists)
            SpeedLogController.Instance.OnUserInitiatedLoggingToggled -= ToggleDebugDisplay;
        if (activeRunController.Exists())
        {
            activeRunController.RunResumedAfterReconnect -= OnRunResumedAfterReconnect;
            activeRunController.RunEnded -= OnRunEnded;
        }

        // This return skips the rest, so removals that don't depend on the downstream controller
        // belong above it.
        if (!downstreamController.Exists())
            return;
        downstreamController.BattleRunStatus -= OnBattleRunStatus;
        downstreamController.PlayerList -= OnPlayerList;
        downstreamController.PlayerJoin -= OnPlayerJoined;
        downstreamController.PlayerLeave -= OnPlayerLeft;
        downstreamController.EnemyObjectiveUpdate -= OnEnemyObjectiveUpdate;
        downstreamController.SetBaselineObjectiveUpdate -= OnSetBaselineObjectiveUpdate;
        downstreamController.OutroObjectiveUpdate -= OnOutroObjectiveUpdate;
        downstreamController.IntroObjectiveUpdate -= OnIntroObjectiveUpdate;
        downstreamController.ExpositionObjectiveUpdate -= OnExpositionObjectiveUpdate;
        downstreamController.CollectionObjectiveUpdate -= OnCollectionObjectiveUpdate;
        downstreamController.CollectionItemEarnedUpdate -= OnCollectionItemEarned;
        downstreamController.ObjectiveProgressUpdate -= ObjectiveCheckpointProgressUpdateHandler;
        downstreamController.SkillEffectApplied -= OnSkillTrigger;
    }
}
