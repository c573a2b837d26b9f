using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Screens;

/// <summary>Opens the store's own rating dialog or, where there is none, the game's page in the store.</summary>
public partial class ReviewPromptPV : AbstractGenericModalPopupPV<ReviewPromptPVC, ReviewPromptPV>
{
    internal SceneObject yesButton = null!;
    internal SceneObject noButton = null!;

    /// <summary>Thanks the player, who can then close the prompt.</summary>
    internal SceneObject confirmContainer = null!;

    internal PanelTypeAssetReference leaveFeedbackPanel = new(HomePanels.LeaveFeedback);
    internal string storePageUrl = "https://trailvex.example/store";

    private FeedbackFlowState feedbackFlowState;
    private object? playReviewInfo;
    private Routine? initReviewRoutine;

    public void RateAndReview()
    {
        StartRoutine(LaunchReview);
        EngineLog.Write(LogKind.Log, "[<b>ReviewPromptPV</b>] Player hit review", this);
        OskelPlayerPrefs.HitYesRatingsBefore = true;
        ShowThanks(true);
    }

    /// <summary>Leads a player who would rather say something to the feedback prompt; this one goes with it.</summary>
    public async FrameTask OpenFeedbackPanelButton()
    {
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
        initReviewRoutine = StartRoutine(_ => InitReview(force: false));
    }

    protected override void OnApplicationFocus(bool focused)
    {
        if (focused && feedbackFlowState == FeedbackFlowState.InProgress)
            feedbackFlowState = FeedbackFlowState.Completed;
    }

    /// <param name="force">Opens the store page when the store has no dialog.</param>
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
            if (initReviewRoutine != null)
                StopRoutine(initReviewRoutine);
            await InitReview(force: true);
            if (playReviewInfo == null)
                return;
        }

        var info = playReviewInfo;
        playReviewInfo = null; // good for one launch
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
