/*
 * Lays out the rating popup in two states that share one frame: the question with its two buttons,
 * and a thank-you that starts inactive. The three objects are handed to the view, whose ShowThanks
 * switches between them. Each state has its own back-key button.
 */
using Trailvex.Client.UI;

namespace Trailvex.Client.Screens;

[Template("ui/ReviewPrompt")]
public partial class ReviewPromptPV : ILayout<ReviewPromptPV>
{
    public static Element Layout(ReviewPromptPV v)
    {
        var rate = Parts.Button("Rate the game", v.RateAndReview, Look.Main, "star");
        var tell = Parts.Button("Not yet", v.OpenFeedbackPanelButton).OnBackKey();
        var thanks = Ui.Column(
            Ui.Text("Thank you. That helps the next runner find the road.", Look.Body),
            Parts.Button("Done", v.Close, Look.Main).OnBackKey()
        ).Gap(16).Inactive();
        (v.yesButton, v.noButton, v.confirmContainer) = (rate.Object, tell.Object, thanks.Object);
        return Parts.Popup(
            "runners/tobi",
            Palette.Mint,
            Ui.Text("Do you like it here?", Look.Title),
            Ui.Text("The road needs more runners. Tell others how it has been so far.", Look.Body),
            rate,
            tell,
            thanks);
    }
}
