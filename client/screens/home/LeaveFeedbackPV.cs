using Trailvex.Client.Player;
using Trailvex.Client.UI;

namespace Trailvex.Client.Screens;

/// <summary>Opens the form that fits the player's experience, and goes when the player comes back.</summary>
public partial class LeaveFeedbackPV : AbstractGenericModalPopupPV<LeaveFeedbackPVC, LeaveFeedbackPV>
{
    private static readonly TimeSpan timeToLeave = TimeSpan.FromSeconds(2);

    private FeedbackFlowState feedbackFlowState;
    private bool hasFocus = true;

    /// <summary>The page has not taken the player out of the game.</summary>
    private bool timeout;

    public async FrameTask OnFeedbackButton()
    {
        await PlayerController.Instance.OpenFeedbackUrl();
        feedbackFlowState = FeedbackFlowState.InProgress;
        TrackTimeout().Forget();
        await FrameTask.WaitUntil(() => timeout || feedbackFlowState == FeedbackFlowState.Completed, DestroyToken);
        (timeout, feedbackFlowState) = (false, FeedbackFlowState.None);
        OnFinished();
        await Leave();
    }

    public void OnClickFeedbackIndoor() => PlayerController.Instance.OpenFeedbackIndoorUrl().Forget();

    public void OnCancelButton()
    {
        OnCancelled();
        Leave().Forget();
    }

    protected override void OnApplicationFocus(bool focused)
    {
        hasFocus = focused;
        if (focused && feedbackFlowState == FeedbackFlowState.InProgress)
            feedbackFlowState = FeedbackFlowState.Completed;
    }

    private async FrameTask TrackTimeout()
    {
        await FrameTask.Delay(timeToLeave, DelayKind.Scaled, DestroyToken);
        if (hasFocus && feedbackFlowState == FeedbackFlowState.InProgress)
            timeout = true;
    }

    private async FrameTask Leave() => await PVCHelper.Instance.PopCritical(this);
}
