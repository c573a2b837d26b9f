using Trailvex.Client.Player;
using Trailvex.Client.UI;

namespace Trailvex.Client.Screens;

/// <summary>Opens the feedback form, and closes when the player returns from it or declines.</summary>
public partial class LeaveFeedbackPV : FeedbackPopupPV<LeaveFeedbackPVC, LeaveFeedbackPV>
{
    public void OnClickFeedbackIndoor() => PlayerController.Instance.OpenFeedbackIndoorUrl().Forget();

    public void OnCancelButton()
    {
        OnCancelled();
        PVCHelper.Instance.PopCritical(this).Forget();
    }

    protected override FrameTask OpenForm() => PlayerController.Instance.OpenFeedbackUrl();
}
