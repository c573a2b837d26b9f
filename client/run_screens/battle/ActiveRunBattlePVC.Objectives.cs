/*
 * Turns the match server's objective messages into changes on the objective and player dashboards.
 * The update handlers start an async method and return without waiting, so work for two objectives
 * can overlap. The dashboard's Objective is the shared marker that sorts this out: a method sets
 * it before its first wait and checks it through IsCurrent after later ones. Apart from intros and
 * outros, objectives first pass through UpdateUIForBasicObjective, which records the result and
 * clears the marker at the end. After a reconnect, CatchUp compares the marker with a status
 * message and starts or ends a fight accordingly.
 */
using Trailvex.Client.Host;
using Trailvex.Client.Player;
using Trailvex.Client.Services;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.RunScreens;

// Handlers for objective messages. After an await, a handler stops if its objective has ended meanwhile.
public partial class ActiveRunBattlePVC
{
    /// <summary>Set after a reconnect, when messages about fights and skills may have been missed. The next status catches up.</summary>
    private bool hasReconnected;

    /// <summary>The last intro or outro.</summary>
    private ExpositionObjective? framingObjective;

    /// <summary>The title that the lobby showed: the mission area's, or the mission's in a practice run.</summary>
    private string RunTitle =>
        (activeRun?.MissionAreaId is { Length: > 0 } id ? GameDataController.Instance.Get<MissionArea>(id)?.Title : null) ?? activeRun?.Definition?.Title ?? "";

    public void OnSetBaselineObjectiveUpdate(SetBaselineObjectiveDetail detail) => ShowCalibration(detail).Forget();
    public void OnEnemyObjectiveUpdate(EnemyObjectiveDetail detail) => ShowFight(detail).Forget();
    public void OnIntroObjectiveUpdate(IntroObjectiveDetail detail) => ShowIntroOrOutro(detail.IntroObjective).Forget();
    public void OnOutroObjectiveUpdate(OutroObjectiveDetail detail) => ShowIntroOrOutro(detail.OutroObjective).Forget();
    public void OnExpositionObjectiveUpdate(ExpositionObjectiveDetail detail) => ShowExposition(detail).Forget();
    public void OnCollectionObjectiveUpdate(CollectionObjectiveDetail detail) => ShowCollection(detail).Forget();

    /// <summary>Counts an item collected by any team member, and vibrates for the local player's.</summary>
    public void OnCollectionItemEarned(CollectionItemEarnedDetail detail)
    {
        if (detail.TitleId == PlayerController.Instance.Id)
            Vibrate(Vibration.Standard);
        // Counts messages rather than reading a total, so an item whose message was missed stays
        // uncounted here. CatchUp sets MayMissItems for that case.
        if (View is { } view)
            view.ObjectiveDashboard.ObjectiveProgressCounter++;
    }

    /// <summary>
    /// Progress counts only while the checkpoint tab is shown. Begin turns that tab on for a
    /// collection and off for other objectives, and an intro or outro turns it off too.
    /// </summary>
    public void ObjectiveCheckpointProgressUpdateHandler(ObjectiveCheckpointProgressDetail detail)
    {
        if (View is { ShouldShowCollectionTabInPlaceOfSkill: true } view)
            UpdateDistanceRemaining(view, detail);
    }

    /// <summary>
    /// An exception from the view is logged and goes no further, so a failed distance update
    /// doesn't disturb the handling of the message.
    /// </summary>
    public static void UpdateDistanceRemaining(ActiveRunBattlePV view, ObjectiveCheckpointProgressDetail detail)
    {
        try
        {
            log.Info(
                $"{nameof(UpdateDistanceRemaining)}: detail.ProgressAmountRemaining: {detail.ProgressAmountRemaining}, detail.Progress: {detail.Progress}, "
                + $"detail.ProgressMax: {detail.ProgressMax}, detail.ProgressAmount: {detail.ProgressAmount}");
            view.TrySetDistanceRemaining(detail, ActiveRunBattlePV.DistanceBetweenCoins);
        }
        catch (Exception e)
        {
            log.Error($"{nameof(UpdateDistanceRemaining)}: {e.Message}");
        }
    }

    /// <summary>After a reconnect, makes the screen match the status: shows its fight, or clears one that has ended, and the skills that have.</summary>
    private async FrameTask CatchUp(BattleRunStatusDetail status)
    {
        // Reset before anything waits, so that the next status doesn't start a second catch-up.
        hasReconnected = false;
        ClearEndedSkills(status).Forget();
        var dashboard = View!.ObjectiveDashboard;
        dashboard.MayMissItems = true;
        // Equal also when both are null: there is no fight to show and none to clear.
        if (status.EnemyObjective == dashboard.Objective)
            return;
        // Three cases remain. A fight in the status is shown as if it had just started. A shown
        // fight that the status lacks has ended, and counts as won if the completed count rose: 3
        // in the status against 2 on the dashboard is a success, 2 against 2 is not. This works
        // because ShowStatus overwrites the dashboard's count only a frame later. Any other
        // objective stays as it is.
        if (status.EnemyObjective is { } fight)
        {
            // ShowFight fills the health bar to the starting health. ShowStatus, running a frame
            // later for the same status, puts in the enemy's current health.
            await ShowFight(new() { ObjectiveID = fight.Id, State = ObjectiveState.InProgress, StartingHealth = status.EnemyStartingHealth });
        }
        else if (dashboard.Objective is EnemyObjective)
        {
            (dashboard.Objective, dashboard.Success) = (null, status.CompletedObjectives > dashboard.ObjectivesCompleted);
            await SwitchObjective(dashboard.BetweenObjectives);
        }
    }

    /// <summary>The handling that all objectives share: records the result and, once the objective has ended, clears the dashboard.</summary>
    private async FrameTask UpdateUIForBasicObjective(BaseObjectiveDetail detail)
    {
        log.Info($"Updating UI for {detail.BaseObjective?.Name} at state {detail.State}");
        var dashboard = View!.ObjectiveDashboard;
        dashboard.Success = detail.IsCompleted;
        if (activeRun is { IsLocallySimulated: true })
            ClientAnalyticsController.Instance.UpdateObjectiveDetail(activeRun, detail);
        // A message about a running objective needs no more than the above. The calling method
        // goes on to show the objective itself.
        if (!HasEnded(detail))
            return;

        // Cleared before the first wait, so that methods still loading or waiting for this
        // objective find IsCurrent false and stop.
        dashboard.Objective = null;
        await SwitchObjective(dashboard.BetweenObjectives);
        if (detail.BaseObjective is EnemyObjective fight)
            ShowOutcome(fight, detail.State).Forget();
        else if (detail.BaseObjective is CollectionObjective gathering)
            ShowOutcome(gathering, detail.IsCompleted).Forget();
        // An outro can arrive while the dashboard switches, and its player state must then stay.
        // The null test matters: before any intro or outro, IsCurrent would compare null with the
        // cleared dashboard, return true and suppress the switch to Run.
        if (framingObjective == null || !IsCurrent(framingObjective))
            await SwitchPlayerUnlessBusy(View.PlayerDashboard.Run);
    }

    private async FrameTask ShowOutcome(EnemyObjective fight, ObjectiveState end)
    {
        // A beaten enemy has its own portrait, with the usual one as fallback. Any other end uses
        // the usual one.
        var picture = await (end == ObjectiveState.Completed ? fight.BeatenPortraitReference ?? fight.PortraitReference : fight.PortraitReference).LoadIfAny();
        // The next objective may have begun during the load. Its Begin has already hidden the
        // outcome, so showing this one now would cover the new objective.
        if (View?.ObjectiveDashboard is { Objective: null } dashboard)
            dashboard.Outcome.Show(NameOf(fight), end, picture);
    }

    private async FrameTask ShowOutcome(CollectionObjective gathering, bool isComplete)
    {
        var picture = await gathering.PortraitReference.LoadIfAny();
        if (View?.ObjectiveDashboard is { Objective: null } dashboard)
            dashboard.Outcome.ShowGathering(isComplete, picture);
    }

    private async FrameTask ShowCalibration(SetBaselineObjectiveDetail detail)
    {
        // Not awaited: for a running objective it finishes before the next line, and for an ended
        // one the rest of this method is skipped anyway.
        UpdateUIForBasicObjective(detail).Forget();
        if (HasEnded(detail) || detail.BaseObjective is not SetBaselineObjective objective)
            return;
        var dashboard = Begin(objective, isCollection: false);
        // The objective is already current during this delay, so its end, or the start of another
        // one, is noticed by the check that follows.
        await FrameTask.Delay(Durations.FromSeconds(objective.CalculationStartsAt));
        if (!IsCurrent(objective))
            return;
        await SwitchPlayer(View!.PlayerDashboard.SetPace);
        if (!await UpdatePortraitImageIfObjectiveHasOneAsync(objective))
            return;
        dashboard.ObjectiveSubtitle.Text = SubtitleOf(objective);
        // Comes last, so that the portrait and subtitle are in place when the timed state appears.
        await SwitchObjective(dashboard.Timed);
    }

    /// <summary>
    /// Runs for server messages and also for the message that CatchUp builds after a reconnect.
    /// </summary>
    private async FrameTask ShowFight(EnemyObjectiveDetail detail)
    {
        UpdateUIForBasicObjective(detail).Forget();
        if (HasEnded(detail) || detail.EnemyObjective is not { } objective)
            return;
        var dashboard = Begin(objective, isCollection: false);
        ShowNeedle();
        // The start message has only the starting health, so it serves as both current and maximum
        // value. Later status messages lower the first.
        dashboard.SetHealth(detail.StartingHealth, detail.StartingHealth);
        // Switches before the portrait is loaded, so a slow load doesn't hold back the battle
        // display.
        await SwitchObjective(dashboard.InBattle);
        if (!await UpdatePortraitImageIfObjectiveHasOneAsync(objective))
            return;
        // Written only after the check above, so that a late load can't put this enemy's name over
        // the next objective.
        dashboard.EnemyTitle.Text = NameOf(objective);
        dashboard.EnemySubtitle.Text = SubtitleOf(objective);
        await SwitchPlayerUnlessBusy(View!.PlayerDashboard.Run);
    }

    /// <summary>Shows a mission's intro or outro, whatever the objective's state.</summary>
    private async FrameTask ShowIntroOrOutro(ExpositionObjective? objective)
    {
        if (objective == null || View is not { } view)
            return;
        var dashboard = view.ObjectiveDashboard;
        // Remembering the objective in both places lets UpdateUIForBasicObjective see that an
        // intro or outro is on screen. Begin isn't used here, so Success keeps the previous
        // objective's result.
        dashboard.Objective = framingObjective = objective;
        dashboard.Outcome.Hide();
        if (view.ShouldShowCollectionTabInPlaceOfSkill)
            view.ShouldShowCollectionTabInPlaceOfSkill = false;
        // Lets the switch that follows the previous objective's end finish before the texts
        // change.
        if (!await WaitForDashboard(objective))
            return;
        // Without the layout flag the title is emptied, so that no earlier text remains.
        dashboard.ObjectiveTitle.Text = objective.Layout.HasFlag(ObjectiveLayout.Title) ? RunTitle : "";
        dashboard.ObjectiveSubtitle.Text = SubtitleOf(objective);
        if (objective.Layout.HasFlag(ObjectiveLayout.CenterImage) && !await UpdatePortraitImageIfObjectiveHasOneAsync(objective))
            return;
        ShowNeedle();
        view.PlayerDashboard.ShowSkillsAvailable(false);
        await SwitchPlayerUnlessBusy(view.PlayerDashboard.Exposition);
    }

    private async FrameTask ShowExposition(ExpositionObjectiveDetail detail)
    {
        UpdateUIForBasicObjective(detail).Forget();
        if (HasEnded(detail) || detail.Objective is not { } objective)
            return;
        var dashboard = Begin(objective, isCollection: false);
        if (!await WaitForDashboard(objective))
            return;
        ShowHeading(objective);
        if (objective.Layout.HasFlag(ObjectiveLayout.CenterImage) && !await UpdatePortraitImageIfObjectiveHasOneAsync(objective))
            return;
        // Waiting for the player dashboard's turn can outlast the objective, hence the second
        // check before the objective dashboard switches.
        await SwitchPlayerUnlessBusy(View!.PlayerDashboard.Run);
        if (IsCurrent(objective))
            await SwitchObjective(dashboard.Timed);
    }

    private async FrameTask ShowCollection(CollectionObjectiveDetail detail)
    {
        UpdateUIForBasicObjective(detail).Forget();
        // The shared handling comes first, so a result is recorded before either return below.
        if (View is not { } view)
            return;
        if (HasEnded(detail))
        {
            // The distance belongs to the checkpoints of this collection and must not carry over
            // to the next one.
            view.ResetDistanceRemaining(ActiveRunBattlePV.DistanceBetweenCoins);
            return;
        }

        if (detail.CollectionObjective is not { } objective)
            return;
        var dashboard = Begin(objective, isCollection: true);
        // Set before the waits, because Begin has already brought up the tab that holds the label
        // and icon.
        view.NextCheckpointLabel.Text = objective.NextCollectionLabel;
        view.SetDistanceGoalIcon(objective.NextCollectionIcon);
        if (!await WaitForDashboard(objective) || !await UpdatePortraitImageIfObjectiveHasOneAsync(objective))
            return;
        ShowHeading(objective);
        // The heading is shown first and the timed state follows after this many seconds: with 3,
        // three seconds later, unless the objective has ended by then.
        await FrameTask.Delay(Durations.FromSeconds(objective.CollectionStartsAt));
        if (IsCurrent(objective))
            await SwitchObjective(dashboard.Timed);
    }

    /// <summary>Makes the objective the dashboard's current one.</summary>
    /// <param name="isCollection">Shows the checkpoint tab instead of the skill tab.</param>
    private ObjectiveDashboard Begin(BaseObjective objective, bool isCollection)
    {
        // Callers must have made sure that the view exists. Replacing the objective also stops
        // methods that are still waiting on the previous one.
        var view = View!;
        if (view.ShouldShowCollectionTabInPlaceOfSkill != isCollection)
            view.ShouldShowCollectionTabInPlaceOfSkill = isCollection;
        (view.ObjectiveDashboard.Objective, view.ObjectiveDashboard.Success) = (objective, false);
        // Removes the previous result. One whose picture is still loading finds an objective set
        // and doesn't appear.
        view.ObjectiveDashboard.Outcome.Hide();
        return view.ObjectiveDashboard;
    }

    /// <summary>
    /// Empties the title as well, which an intro may have filled with the run's title.
    /// </summary>
    private void ShowHeading(BaseObjective objective)
    {
        var dashboard = View!.ObjectiveDashboard;
        (dashboard.ObjectiveHeading.Text, dashboard.ObjectiveTitle.Text, dashboard.ObjectiveSubtitle.Text) = (objective.Heading, "", SubtitleOf(objective));
    }

    private void ShowNeedle()
    {
        if (View!.PlayerDashboard is { HideSpeedometer: true } dashboard)
            dashboard.ShowNeedle();
    }

    /// <summary>Waits for the objective dashboard's queued state changes. False when the objective has ended meanwhile.</summary>
    private async FrameTask<bool> WaitForDashboard(BaseObjective objective)
    {
        // An empty turn does nothing itself. It completes once the turns queued ahead of it are
        // done.
        await objectiveTurns.Run(() => FrameTask.CompletedTask);
        return IsCurrent(objective);
    }

    /// <summary>Loads and shows the objective's portrait. False when the objective has ended meanwhile.</summary>
    private async FrameTask<bool> UpdatePortraitImageIfObjectiveHasOneAsync(BaseObjective objective)
    {
        var portrait = await objective.PortraitReference.LoadIfAny();
        if (!IsCurrent(objective))
            return false;
        // Without a portrait the picture is left alone and the result is still true: it tells that
        // the objective is current, not that a picture was shown.
        if (portrait.Exists())
            View!.ObjectiveDashboard.SetObjectivePortrait(portrait);
        return true;
    }

    /// <summary>
    /// The busy test is inside the turn, so it sees the state when the turn comes, not when it was
    /// queued. If a skill is in use by then, the switch is dropped, not postponed; ShowOwnSkill
    /// returns to Run when the cooldown ends.
    /// </summary>
    private FrameTask SwitchPlayerUnlessBusy(DashboardState state) => playerTurns.Run(async () =>
    {
        if (View is { PlayerDashboard: { IsBusyWithSkill: false } dashboard })
            await dashboard.SwitchStates(state);
    });

    /// <summary>
    /// False without a view, so after a true result the callers can use View without a null check.
    /// </summary>
    private bool IsCurrent(BaseObjective objective) => View?.ObjectiveDashboard.Objective == objective;

    private static string NameOf(EnemyObjective fight) => fight.Enemy?.Name.InWords() ?? "";

    private static bool HasEnded(BaseObjectiveDetail detail) => detail.IsCompleted || detail.IsFailed;

    /// <summary>
    /// Empty without the layout flag, which clears the previous objective's subtitle when assigned.
    /// </summary>
    private static string SubtitleOf(BaseObjective objective) => objective.Layout.HasFlag(ObjectiveLayout.Subtitle) ? objective.Message : "";

    /// <summary>
    /// Obeys the player's vibration setting. The skill handlers use it too.
    /// </summary>
    private static void Vibrate(Vibration kind)
    {
        if (OskelPlayerPrefs.VibrationEnabled)
            Device.Phone.Vibrate(kind);
    }
}
