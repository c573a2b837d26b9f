/*
 * Builds the widget's element tree and stores the pieces it creates in the component's fields,
 * which the title, text and error members use afterwards. Layout stacks the title, a box holding
 * the borders and the input, and the error text. The input must be stored before the padding is
 * set, because SetRightPadding finds it through Field.
 */
namespace Trailvex.Client.UI;

public partial class InputFieldWithTitleAndErrorText : ILayout<InputFieldWithTitleAndErrorText>
{
    /// <summary>The distance from the top of the widget to the input box.</summary>
    internal const float TitleHeight = 28 + Gap;

    /// <summary>
    /// Already included in TitleHeight: 28 + 4 = 32, of which the title label takes 32 - 4 = 28 and
    /// the column's gap supplies the other 4.
    /// </summary>
    private const float Gap = 4;

    public static Element Layout(InputFieldWithTitleAndErrorText v)
    {
        var border = Ui.Shape(Look.Field).Fill();
        var warning = Parts.Icon("warning", Palette.Berry, 30).Place(Align.Right, -18);
        // Starts inactive, so the normal border shows until ShowError swaps the two. The warning
        // icon lies in this layer and therefore comes and goes with it.
        var errorBorder = Ui.Layer(warning).Back(Look.FieldWithError).Fill().Inactive();
        var input = Ui.Input(null, "", Look.Label with { Weight = FontWeight.Medium }).As(out v.RichTextInputFieldElement).Fill(4);
        (v.NormalBorder, v.ErrorBorder) = (border.Component, errorBorder.Object.GetComponent<Shape>()!);
        v.RichTextInputFieldElement!.Placeholder.MaxLines = 1;
        (v.PlaceholderTextElement, v.RichTextInputFieldElement.TargetGraphic) = (v.RichTextInputFieldElement.Placeholder, border.Component);
        v.KeyboardInputFieldElement = v.RichTextInputFieldElement; // the engine has one kind of text input, which serves as both
        v.SetRightPadding(52);
        return Ui.Column(
            Ui.Text("", Look.Small.On(Palette.Ink) with { Weight = FontWeight.Bold }).As(out v.TitleTextElement)
                .Set(title => title.MaxLines = 1).Size(0, TitleHeight - Gap),
            Ui.Layer(border, errorBorder, input).Size(0, 72),
            Ui.Text("", Look.Small.On(Palette.Berry) with { Weight = FontWeight.Bold }).As(out v.ErrorTextElement)
        ).Gap(Gap);
    }

    /// <summary>Sets the text's right padding, to leave room for icons.</summary>
    internal void SetRightPadding(int atRight)
    {
        var text = Field.SceneObject.GetComponent<LayerLayoutGroup>()!;
        text.Padding = text.Padding with { Right = atRight };
    }
}
