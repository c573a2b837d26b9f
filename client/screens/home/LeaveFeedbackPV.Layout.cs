/*
 * Lays out the feedback popup: two buttons open a form, the general one or the one for indoor
 * running, and "Not now" declines. The back key is bound to "Not now", so it declines as well.
 */
using Trailvex.Client.UI;

namespace Trailvex.Client.Screens;

[Template("ui/LeaveFeedback")]
public partial class LeaveFeedbackPV : ILayout<LeaveFeedbackPV>
{
    public static Element Layout(LeaveFeedbackPV v) => Parts.Popup(
        "runners/noor",
        Palette.Sky,
        Ui.Text("What should be better?", Look.Title),
        Ui.Text("Noor carries the post, and she reads all of it. The form opens outside the game.", Look.Body),
        Parts.Button("Write to us", v.OnFeedbackButton, Look.Main, "mail"),
        Parts.Button("It's about running indoors", v.OnClickFeedbackIndoor),
        Parts.TextButton("Not now", v.OnCancelButton).OnBackKey());
}
