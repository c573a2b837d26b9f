/*
 * Builds the search screen: a bordered input row with a search icon and a clear button, above a
 * scroll area that holds the result rows, the loading rows and the feedback text. It also fills
 * the fields for the clear button and the feedback label, which OnSearchTextChanged uses without
 * null checks.
 */
using Trailvex.Client.UI;

namespace Trailvex.Client.Social;

public partial class PlayerSearchView : ILayout<PlayerSearchView>
{
    public static Element Layout(PlayerSearchView v)
    {
        // Created before the input, which takes this shape as its target graphic.
        var border = Ui.Shape(Look.Field).Fill();
        var input = Ui.Input(v.OnSearchTextChanged, "Three letters of a name, or more", Look.Label with { Weight = FontWeight.Medium })
            .Name("Search").Fill(40, 0, 48).Set(field => (field.TargetGraphic, field.Placeholder.MaxLines) = (border.Component, 1));
        var clear = Ui.Button(() => input.Component.Text = "", Parts.Icon("close", Palette.InkSoft)).Name("Clear").Size(72, 72).Place(Align.Right).Heard();
        // Starts hidden because the field starts empty; OnSearchTextChanged shows it once the text
        // has at least one character.
        v.inputFieldClearButton = clear.Inactive().Object;
        var feedback = Ui.Text("", Look.Heading.On(Palette.InkSoft).At(Align.Center)).As(out v.feedbackText);
        return v.Faded(Ui.Column(
            Ui.Layer(border, Parts.Icon("search", Palette.InkSoft, 28).Place(Align.Left, 18), input, clear).Size(0, 72),
            Ui.Layer(v.OwnScroll(v.Rows<PlayerSearchListItem>(), v.LoadingRows(2), feedback.Padding(0, 24)).Fill()).Flex()
        ).Gap(16));
    }
}
