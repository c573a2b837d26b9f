/*
 * Builds the console's page when it opens and destroys it when it closes, so variables and actions
 * added in between appear at the next opening. Toggle is the way in and out: the Close button and
 * the page's back action call it too.
 */
namespace Trailvex.Engine;

/// <summary>The developers' console on the screen: variables to change and actions to press.</summary>
internal sealed class ConsolePage(GameConsole console)
{
    private SceneObject? page;

    /// <summary>Opens or closes the console, if the game has one.</summary>
    public void Toggle()
    {
        // An open page is checked first, so it can still be closed after the console has been
        // disabled.
        if (page.Exists())
        {
            SceneObject.Destroy(page);
            page = null;
        }
        else if (console.Enabled)
        {
            page = PhoneScreen.Open(Layout, Toggle);
        }
    }

    private Element Layout() => Ui.Layer(
        Ui.Shape(PhoneLook.Dim).Fill(),
        Ui.Column(
            Ui.Row(Ui.Text("Console", PhoneLook.Title).Flex(), PhoneScreen.Choice("Close", Toggle).Size(120, 56)),
            Ui.Scroll(
                out _,
                Ui.Column([.. console.Variables.Select(Variable), .. console.Actions.Select(action => PhoneScreen.Choice(action.Name, action.Run))]).Gap(12))
                    .Flex()
        ).Back(PhoneLook.Card).Padding(24, 24).Gap(16).Fill(24, 64, 24, 64).Name("Console")).Fill();

    private static Element Variable(IConsoleVariable variable)
    {
        var field = Ui.Input(null, "", PhoneLook.Body).Back(PhoneLook.Choice).Size(0, 56).Flex().Name(variable.Name);
        // Sets the text without raising the field's events, as does the reset below when the
        // variable refuses the typed text.
        field.Component.SetTextWithoutNotify(variable.Text);
        field.Component.OnEndEdit.Bind(text =>
        {
            if (!variable.TrySet(text))
                field.Component.SetTextWithoutNotify(variable.Text);
        });
        return Ui.Row(Ui.Text(variable.Name, PhoneLook.Body).Size(140, 0), field).Gap(12);
    }
}
