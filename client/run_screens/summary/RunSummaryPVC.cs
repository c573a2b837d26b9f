/*
 * Decides which run the summary shows and hands it to the view. LoadRequirements fetches the data,
 * then ViewDidAppear chooses between the run held by activeRunController and the match held by
 * rewardsController. For either source it calls SetHeader, SetLocallySimulated, SetRunDetails and
 * SetRewards in that order, as the later calls read what the earlier ones stored. The disappear
 * methods drop pending task updates and stop the toasts.
 */
using Trailvex.Client.Host;
using Trailvex.Client.Run;
using Trailvex.Client.Store;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.RunScreens;

/// <summary>Controls the summary of the run that has just ended, or of an earlier one whose rewards the player hasn't seen.</summary>
public partial class RunSummaryPVC : KelvadiPVCBehaviour<RunSummaryPV>
{
    private static readonly ILog log = LogManager.GetLogger(nameof(RunSummaryPVC));

    private readonly ToastPanelTypeAssetReference genericToast = new(WidgetPanels.ErrorToast);
    private readonly TutorialAssetReferenece runEndFTUETutorial = new("tutorials/RunEnd");

    /// <summary>
    /// Null until LoadCouchTutorialRef succeeds, and it stays null if that load fails.
    /// </summary>
    private Tutorial? runEndFTUETutorialRef;

    /// <summary>Set when the player presses Next.</summary>
    public bool complete;

    /// <summary>The rows show totals that include the rewards.</summary>
    public override List<Task> LoadRequirements() => [LoadRewards().AsTask(), LoadCouchTutorialRef().AsTask()];

    /// <summary>
    /// The override can't be awaited, so the toast is started in the background.
    /// </summary>
    public override void LoadRequirementsException(AggregateException ex) => ShowLoadFailure(ex).Forget();

    /// <summary>
    /// Catches its own failure, so a tutorial that can't be loaded doesn't make the requirements
    /// fail and the summary still opens.
    /// </summary>
    public async FrameTask LoadCouchTutorialRef()
    {
        try
        {
            runEndFTUETutorialRef = await runEndFTUETutorial.LoadCached();
        }
        catch (Exception e)
        {
            log.Error("Failed to load couch tutorial", e);
        }
    }

    /// <summary>True until the player has completed the run-end tutorial.</summary>
    public bool IsFirstFTUE()
    {
        try
        {
            return tutorialController.CanShow(runEndFTUETutorialRef!);
        }
        catch (Exception e)
        {
            log.Error("Failed to check if couch FTUE", e);
            // If the check fails, the player is treated as experienced, so pace and distance are
            // shown.
            return false;
        }
    }

    public override void ViewDidAppear()
    {
        base.ViewDidAppear();
        var view = View!;
        // Must come before the view is filled, as it overwrites the labels and clears the stored
        // rewards.
        view.ResetRunDetails();
        complete = false;
        var run = activeRunController.LastRunDetails;
        var match = rewardsController.LastMatchDetails;
        // A run with its end result is preferred. A run without one is used only if there is no
        // match record, since that record has the figures and rewards the run lacks.
        if (run != null && (run.GameEndDetail != null || match == null))
        {
            log.Info("Got rewards from active run controller");
            Show(view, run);
        }
        else if (match != null)
        {
            log.Info("Got rewards from the last match details");
            view.SetHeader(playerController.EquippedGear, match.MissionArea);
            // Set explicitly, because the view may still hold true from an earlier practice run,
            // which would suppress the pulses and the ad offer.
            view.SetLocallySimulated(false);
            view.SetRunDetails(match);
            view.SetRewards(match.Rewards);
        }
        else
        {
            // With neither source, the figures keep the placeholders from ResetRunDetails.
            log.Warn("There are no rewards to display when showing this panel!\nLastMatchDetails:True\nGameEndDetail:", new UnhandledGameStateException());
        }

        // Depends on the run alone, so it counts even when the figures came from the match record.
        if (run != null)
            CountDownToRating(run);
        // A sequence from an earlier appearance may still be waiting for its toast to close, and a
        // second one must not start beside it.
        if (!runningToasts)
            RunToastsAsync().Forget();
        // Comes last, after the match details have been read for display.
        rewardsController.MarkLastMatchSeen();
    }

    public override void ViewWillDisappear()
    {
        base.ViewWillDisappear();
        // Updates not yet taken up by RunToastsAsync are discarded, so they can't appear on a
        // later summary.
        DailyTaskUpdateDetails = null;
    }

    public override void ViewDidDisappear()
    {
        base.ViewDidDisappear();
        runningToasts = false;
    }

    private async FrameTask LoadRewards()
    {
        // The previous match is requested only if neither source has a result already.
        if (rewardsController.LastMatchDetails == null && activeRunController.LastRunDetails?.GameEndDetail == null)
            await rewardsController.GetPreviousMatchRunRewards();
        await playerController.LookupRunResults();
    }

    private void Show(RunSummaryPV view, PostRunDetails run)
    {
        var end = run.GameEndDetail;
        // Practice runs and null or empty ids give no area, and SetHeader then shows its training
        // heading.
        var area = !run.LocallySimulated && end?.MissionAreaId is { Length: > 0 } id ? gameDataController.Get<MissionArea>(id) : null;
        view.SetHeader(playerController.EquippedGear, area);
        view.SetLocallySimulated(run.LocallySimulated);
        view.SetRunDetails(run, end);
        view.SetRewards(end?.Rewards);
    }

    /// <summary>Counts a completed online run towards the app rating prompt.</summary>
    private static void CountDownToRating(PostRunDetails run)
    {
        // A run counts if it ended normally or if the outro objective was received, so leaving
        // after that objective still counts.
        if (!run.LocallySimulated && (run.RunEndReason == RunEndReason.GameEnd || run.OutroObjectiveReceived))
            OskelPlayerPrefs.NextMissionRatingsPrompt--;
    }

    private async FrameTask ShowLoadFailure(AggregateException ex)
    {
        if (await pvcHelper.GetToastPVC<GenericErrorToastPVC>(await genericToast.LoadCached()) is { } toast)
        {
            // The cast gives null if the cause was another kind of exception, and the toast then
            // has only its message.
            toast.ExceptionContext = ex.InnerException as RequestErrorException;
            toast.PlayerFacingMessage = "Failed to fetch run information!";
            toastController.TryPushToast(genericToast);
        }

        // Done whether or not a toast was found, so the match is marked as seen even though it
        // couldn't be loaded.
        rewardsController.MarkLastMatchSeen();
    }
}
