using Trailvex.Client.UI;

namespace Trailvex.Client.Screens;

/// <summary>Base of the popups on the critical stack that open a feedback form outside the game and close when the player returns.</summary>
public abstract class FeedbackPopupPV<Tpvc, Tpv> : AbstractGenericModalPopupPV<Tpvc, Tpv>
    where Tpvc : IPanelViewController
    where Tpv : FeedbackPopupPV<Tpvc, Tpv>
{
    private const int FocusLossTimeoutMilliseconds = 2000;

    private FeedbackFlowState feedbackFlowState;
    private bool hasFocus = true;

    /// <summary>Set when the game still has focus <see cref="FocusLossTimeoutMilliseconds"/> after opening the form.</summary>
    private bool timeout;

    /// <summary>A token that identifies the running flow; null when none is running.</summary>
    private object? runningFlow;

    /// <summary>
    /// Opens the form, then closes the popup when the player returns or the timeout expires. Ignored while a flow is running; a cancelled flow
    /// doesn't pop the popup.
    /// </summary>
    public async FrameTask OnFeedbackButton()
    {
        if (runningFlow != null)
            return;
        var flow = runningFlow = new();
        try
        {
            await OpenForm();
            if (runningFlow != flow)
                return;
            feedbackFlowState = FeedbackFlowState.InProgress;
            TrackTimeout().Forget();
            await FrameTask.WaitUntil(() => timeout || feedbackFlowState == FeedbackFlowState.Completed || runningFlow != flow);
            if (runningFlow != flow)
                return;
        }
        finally
        {
            if (runningFlow == flow)
                EndFlow();
        }

        OnFinished();
        await PVCHelper.Instance.PopCritical(this);
    }

    public async FrameTask TrackTimeout()
    {
        var flow = runningFlow;
        await FrameTask.Delay(FocusLossTimeoutMilliseconds, DelayKind.Scaled, DestroyToken);
        if (hasFocus && feedbackFlowState == FeedbackFlowState.InProgress && flow == runningFlow)
            timeout = true;
    }

    public override void OnCancelled()
    {
        EndFlow();
        base.OnCancelled();
    }

    protected abstract FrameTask OpenForm();

    protected override void OnDisable() => EndFlow();

    protected override void OnApplicationFocus(bool focused)
    {
        hasFocus = focused;
        if (focused && feedbackFlowState == FeedbackFlowState.InProgress)
            feedbackFlowState = FeedbackFlowState.Completed;
    }

    private void EndFlow() => (timeout, feedbackFlowState, runningFlow) = (false, FeedbackFlowState.None, null);
}
