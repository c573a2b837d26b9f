/*
 * Runs the rating popup, from an early request for the store's dialog to the launch or the store
 * page. Awake requests the dialog in the background, and RateAndReview launches it, requesting
 * again if nothing is ready. When a forced request or the launch fails, DirectlyOpen opens the
 * store page and waits for the player's return. Declining leads through the feedback popup before
 * this one closes.
 */
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Screens;

/// <summary>Opens the app store's rating dialog, or the game's store page if the dialog is unavailable.</summary>
public partial class ReviewPromptPV : AbstractGenericModalPopupPV<ReviewPromptPVC, ReviewPromptPV>
{
    internal SceneObject yesButton = null!;
    internal SceneObject noButton = null!;

    /// <summary>The thank-you message with the close button, shown after rating.</summary>
    internal SceneObject confirmContainer = null!;

    internal PanelTypeAssetReference leaveFeedbackPanel = new(HomePanels.LeaveFeedback);
    internal string storePageUrl = "https://trailvex.example/store";

    /// <summary>
    /// Tracks a visit to the store page: DirectlyOpen sets InProgress, regained focus makes it
    /// Completed, and DirectlyOpen returns it to None.
    /// </summary>
    private FeedbackFlowState feedbackFlowState;
    private object? playReviewInfo;
    private Routine? initReviewRoutine;

    public void RateAndReview()
    {
        // The thanks below appear at once, without waiting for the dialog or knowing whether a
        // rating was given.
        StartRoutine(LaunchReview);
        EngineLog.Write(LogKind.Log, "[<b>ReviewPromptPV</b>] Player hit review", this);
        OskelPlayerPrefs.HitYesRatingsBefore = true;
        ShowThanks(true);
    }

    /// <summary>Opens the feedback prompt instead, and closes this one when that is done.</summary>
    public async FrameTask OpenFeedbackPanelButton()
    {
        // The feedback popup goes on top while this one stays open beneath it, and this one closes
        // a frame after the feedback is completed or cancelled.
        await PVCHelper.Instance.PushCritical(leaveFeedbackPanel);
        var feedback = await PVCHelper.Instance.GetCriticalPVC<LeaveFeedbackPVC>(leaveFeedbackPanel);
        await feedback!.WaitForModalCompletedOrCancelled();
        await FrameTask.NextFrame();
        await Close();
    }

    public async FrameTask Close()
    {
        OnFinished();
        await PVCHelper.Instance.PopCritical(this);
    }

    protected override void Awake()
    {
        OskelPlayerPrefs.HitYesRatingsBefore = true;
        ShowThanks(false);
        // Not forced: the player hasn't asked for anything yet, so a failure here stays silent and
        // is retried on the tap.
        initReviewRoutine = StartRoutine(_ => InitReview(force: false));
    }

    protected override void OnApplicationFocus(bool focused)
    {
        // Focus regained for other reasons is ignored, because only DirectlyOpen sets InProgress.
        if (focused && feedbackFlowState == FeedbackFlowState.InProgress)
            feedbackFlowState = FeedbackFlowState.Completed;
    }

    /// <param name="force">Whether to open the store page if the request for the dialog fails.</param>
    private async FrameTask InitReview(bool force)
    {
        try
        {
            playReviewInfo = await Device.Review.RequestAsync();
        }
        catch (Exception) when (!DestroyToken.IsCancellationRequested)
        {
            if (force)
                DirectlyOpen().Forget();
        }
    }

    private async FrameTask LaunchReview(CancellationToken token)
    {
        if (playReviewInfo == null)
        {
            // The background request gives way to a forced one, which may open the store page on
            // failure.
            if (initReviewRoutine != null)
                StopRoutine(initReviewRoutine);
            await InitReview(force: true);
            // Still null means the request failed and InitReview has dealt with it, so there is
            // nothing to launch.
            if (playReviewInfo == null)
                return;
        }

        var info = playReviewInfo;
        playReviewInfo = null; // valid for one launch only
        try
        {
            await Device.Review.LaunchAsync(info);
        }
        catch (Exception) when (!token.IsCancellationRequested)
        {
            DirectlyOpen().Forget();
        }
    }

    private async FrameTask DirectlyOpen()
    {
        // Set before the page opens, so that the return of focus can't come before the state that
        // it is checked against.
        feedbackFlowState = FeedbackFlowState.InProgress;
        Device.App.OpenUrl(storePageUrl);
        await FrameTask.WaitUntil(() => feedbackFlowState == FeedbackFlowState.Completed, DestroyToken);
        feedbackFlowState = FeedbackFlowState.None;
    }

    private void ShowThanks(bool hasRated)
    {
        yesButton.SetActive(!hasRated);
        noButton.SetActive(!hasRated);
        confirmContainer.SetActive(hasRated);
    }
}
