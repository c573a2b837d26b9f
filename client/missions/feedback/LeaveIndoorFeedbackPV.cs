using Trailvex.Client.Player;
using Trailvex.Client.Screens;
using Trailvex.Client.UI;

namespace Trailvex.Client.Missions;

/// <summary>Invites the player to the feedback form about indoor runs. After a cancel it stays on its stack for its pusher to pop.</summary>
[Template("ui/LeaveIndoorFeedback")]
public class LeaveIndoorFeedbackPV : FeedbackPopupPV<LeaveIndoorFeedbackPVC, LeaveIndoorFeedbackPV>, ILayout<LeaveIndoorFeedbackPV>
{
    public static Element Layout(LeaveIndoorFeedbackPV v) => Parts.Popup(
        "runners/tobi",
        Palette.Mint,
        Ui.Text("How was it indoors?", Look.Title),
        Ui.Text("Running on the spot is new to the valley. Tell us how it went. The form opens outside the game.", Look.Body),
        Parts.Button("Write to us", v.LeaveFeedback, Look.Main, "mail"),
        Parts.TextButton("Not now", v.OnCancelButton).OnBackKey());

    public void LeaveFeedback() => OnFeedbackButton().Forget();

    public void OnCancelButton() => OnCancelled();

    protected override FrameTask OpenForm() => PlayerController.Instance.OpenFeedbackIndoorUrl();
}
