/*
 * Builds the change-name popup around one input field. Each edit runs the view's validation, and
 * Enter or the enabled button submits the name. Two equally labelled buttons lie in one layer, and
 * the view swaps them to show whether the name can be sent.
 */
using Trailvex.Client.UI;

namespace Trailvex.Client.Screens;

[Template("ui/ChangeName")]
public partial class ChangeNamePV : ILayout<ChangeNamePV>
{
    public static Element Layout(ChangeNamePV v)
    {
        (v.panelType, v.provider) = (new(SettingsPanels.ChangeName), new(StackName.Main.ProviderId));
        // The length is only a hint to the player. The check itself is made by the validation
        // bound below.
        var field = Parts.Field("New name", "3 to 25 characters").As(out v.InputDisplayName);
        v.InputDisplayName.RichTextInputFieldElement!.OnValueChanged.Bind(_ => v.ValidateUserInput());
        v.InputDisplayName.Field.OnEnter.Bind(_ => v.OnChangeNameButtonPressed());
        return Parts.Popup(
            Ui.Text("What shall we call you?", Look.Title),
            Ui.Text("Everybody you run with reads this name.", Look.Body),
            field,
            Ui.Layer(
                Parts.Button("Set name", v.OnChangeNameButtonPressed, Look.Main).As(out v.EnabledSetNameButton).Inactive(),
                Parts.Button("Set name", (Action?)null, Look.Main).As(out v.DisabledSetNameButton).Set(button => button.Interactable = false)),
            Parts.TextButton("Keep the old one", v.OnCancelButtonPressed).OnBackKey());
    }
}
