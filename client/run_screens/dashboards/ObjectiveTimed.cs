/*
 * Shows a timed objective's countdown bar and its changing text. Enter resets the item counter,
 * works out the time and starts the bar, which then runs as a tween without help from Tick. Tick
 * rewrites the text for collection and baseline objectives only, and not before Entered is true.
 * Exit stops the timer before it hides the bar, so the sequence of one objective can't reach into
 * the next.
 */
using Trailvex.Client.Run;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.RunScreens;

/// <summary>The dashboard state of timed objectives: exposition, collection and baseline calibration.</summary>
public class ObjectiveTimed(ObjectiveDashboard dashboard) : DashboardState
{
    private static readonly ILog log = LogManager.GetLogger(nameof(ObjectiveTimed));

    /// <summary>The time bar's countdown.</summary>
    private Tween? timerSequence;

    public override async Task Enter()
    {
        (Entered, Exited) = (false, false);
        dashboard.ResetObjectiveProgressBar();
        (dashboard.ObjectiveProgressCounter, dashboard.MayMissItems) = (0, false);
        // Without an objective no timer starts, but the state still counts as entered.
        if (dashboard.Objective is { } objective)
        {
            // For a collection, the time before the collecting starts is taken off: a window of 60
            // seconds with a start at 10 leaves 50.
            if (GetTotalTime(objective) is not { } seconds)
            {
                log.Error("Objective type mismatch; cannot show baseline timer");
                // Set on this early way out too, since Tick does nothing until it is true.
                Entered = true;
                return;
            }

            StartTimer(objective.TimerBufferTime, seconds);
        }

        await FrameTask.Yield(FrameStep.Update);
        Entered = true;
    }

    public override void Tick()
    {
        if (!Entered)
            return;
        if (dashboard.Objective is CollectionObjective collection)
            UpdateCollectionObjectiveText(collection);
        else if (dashboard.Objective is SetBaselineObjective baseline)
            UpdateBaselineObjectiveText(baseline);
    }

    /// <summary>A collection objective keeps its final count on screen for a second.</summary>
    public override async Task Exit()
    {
        dashboard.ClearObjectiveTexts();
        // Also drops the sequence's last callback, which could otherwise hide the progress bar
        // after another objective has shown it.
        timerSequence?.Kill();
        timerSequence = null;
        if (dashboard.Objective is CollectionObjective collection)
        {
            // Written again because the texts have just been cleared; the count then stands alone
            // during the delay.
            UpdateCollectionObjectiveText(collection);
            await FrameTask.Delay(TimeSpan.FromSeconds(1));
        }

        dashboard.SetObjectivePortrait(null);
        dashboard.ObjectiveProgressContainer.SetActive(false);
        await FrameTask.Yield(FrameStep.Update);
        Exited = true;
    }

    /// <summary>Shows how many items are left, or the objective's message while that isn't known.</summary>
    public void UpdateCollectionObjectiveText(CollectionObjective objective)
    {
        if (objective.Layout.HasFlag(ObjectiveLayout.Title))
            dashboard.ObjectiveTitle.Text = "";
        if (!objective.Layout.HasFlag(ObjectiveLayout.Subtitle))
            return;

        // A team maximum of 0 means that it is worked out from the players: 5 items each for 3
        // players make 15, and after 4 collected the text says 11 left. Without a current run the
        // total is 0, so the objective's message is shown instead.
        var total = objective.MaxCollectionItemsForTeam;
        if (total == 0)
            total = objective.MaxCollectionItemsPerPlayer * (ActiveRunController.Instance.CurrentRun?.Players.Count ?? 0);
        log.Debug($"UpdateCollectionObjectiveText: progress {dashboard.ObjectiveProgressCounter} / total {total}");
        // After a reconnect the counter may be too low, so no number is shown then.
        dashboard.ObjectiveSubtitle.Text = total < 1 || dashboard.MayMissItems
            ? objective.Message
            : $"<style=\"Checkpoint\">{total - dashboard.ObjectiveProgressCounter}</style> left\n";
    }

    /// <summary>Shows the average of the pace samples so far.</summary>
    public void UpdateBaselineObjectiveText(SetBaselineObjective objective)
    {
        // The sum divided by the count is the mean pace: 16.5 over 3 samples gives 5.5 minutes per
        // kilometre.
        if (objective.Layout.HasFlag(ObjectiveLayout.Title))
            dashboard.ObjectiveTitle.Text = new DistanceGauge(dashboard.BaselineSum.Value / dashboard.BaselineSamples.Value).PaceWithQuotes;
    }

    /// <summary>In seconds; null for an objective type that has no timer.</summary>
    private static float? GetTotalTime(BaseObjective objective) => objective switch
    {
        SetBaselineObjective baseline => baseline.CalculationTimeWindow,
        CollectionObjective collection => (float)collection.TimeWindow.TotalSeconds - collection.CollectionStartsAt,
        ExpositionObjective => (float)objective.TimeWindow.TotalSeconds,
        _ => null,
    };

    /// <summary>
    /// The buffer is part of the total time, not added to it. With a buffer of 5 and 50 seconds in
    /// all, the bar stays full for 5 seconds and drains over 45. A buffer longer than the total
    /// gives a drain of zero length rather than a negative one.
    /// </summary>
    private void StartTimer(float buffer, float seconds)
    {
        // Filled before the container is shown, so that the drained bar of an earlier timer
        // doesn't appear.
        dashboard.ObjectiveProgressBar.FillAmount = dashboard.MaxTimeFill;
        dashboard.ObjectiveProgressContainer.SetActive(true);
        var sequence = new Sequence();
        if (buffer != 0)
            sequence.AppendInterval(buffer);
        timerSequence = sequence
            .Append(dashboard.ObjectiveProgressBar.TweenFill(dashboard.MinTimeFill, Math.Max(0, seconds - buffer)).SetEase(dashboard.TimerSpeed))
            .AppendCallback(() => dashboard.ObjectiveProgressContainer.SetActive(false));
    }
}
