/*
 * Shows the input controls with sample values and without change handlers, so using them affects
 * nothing beyond the page. The sample states are set while the layout is built, except for the
 * faulty e-mail field, which a component fills in Start.
 */
namespace Trailvex.Client.UI;

/// <summary>The page of input controls: tabs, switches, sliders and text fields.</summary>
internal static partial class GalleryPages
{
    public static Element Controls()
    {
        var wrong = Parts.Field("E-mail", "name@place.org").As(out var field);
        // The switches stand for on, off and disabled, and the slider is at 0.6 of its range from
        // 0 to 1. The last field has a title and a placeholder that are both too long, to show how
        // they are cut or wrapped.
        return Page(
            Parts.Tabs(null, ("run", "Missions"), ("star", "Tutorials")),
            Parts.TabsOnNight(null, ("bolt", "Skills"), ("friends", "Team"), ("trail", "Map")),
            Ui.Row(
                Parts.Switch(null).Set(toggle => toggle.IsOn = true),
                Parts.Switch(null),
                Parts.Switch(null).Set(toggle => toggle.Interactable = false),
                Parts.Slider(null, 0, 1).Set(slider => slider.Value = 0.6f).Flex()).AlignTo(Align.Left).Gap(16),
            Ui.Row(
                Parts.Field("Name", "Your name").Set(name => name.RichTextInputFieldElement!.Text = "Wren").Flex(),
                Parts.Field("Team code", "ABC123").Flex()).Gap(16),
            wrong.With(out Wrong _),
            Parts.PasswordField("Password", "At least 8 characters", out _),
            Parts.Checkbox("I will look up from the screen while I run", null).Set(box => box.IsOn = true),
            Parts.Checkbox("Tell me about new events", null),
            Parts.Field("A title that is so long that it can't stand in one line above its field", "And a placeholder that is too long for the field too"));
    }

    /// <summary>Puts its text field in the error state.</summary>
    private sealed class Wrong : Component
    {
        protected override void Start()
        {
            var field = GetComponent<InputFieldWithTitleAndErrorText>()!;
            // The space before the @ makes the address invalid, in keeping with the error below.
            // That error is set by hand, after the text, so whatever a change of text does to the
            // error state has already happened.
            field.SetText("a b@c.de");
            field.SetError("That address is not valid");
        }
    }
}
