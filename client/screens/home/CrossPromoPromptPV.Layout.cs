/*
 * Lays out the prompt for the studio's other games. Opening the link leaves the prompt in place;
 * "Not now" or the back key closes it.
 */
using Trailvex.Client.UI;

namespace Trailvex.Client.Screens;

[Template("ui/CrossPromoPrompt")]
public partial class CrossPromoPromptPV : ILayout<CrossPromoPromptPV>
{
    public static Element Layout(CrossPromoPromptPV v) => Parts.Popup(
        "runners/halle",
        Palette.Coral,
        Ui.Text("There's another road", Look.Title),
        Ui.Text("The people who made this valley have made more. Halle has hung a lamp over the door.", Look.Body),
        Parts.Button("Have a look", v.OpenStoreLink, Look.Main),
        Parts.TextButton("Not now", () => v.Close().Forget()).OnBackKey());
}
