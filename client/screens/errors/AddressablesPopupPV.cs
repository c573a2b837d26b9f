/*
 * Builds the popup that asks the player to confirm the content download, with one button that runs
 * the controller's DoAction.
 */
using Trailvex.Client.UI;

namespace Trailvex.Client.Screens;

[Template("ui/AddressablesPopup")]
public class AddressablesPopupPV : ErrorPV, ILayout<AddressablesPopupPV>
{
    public static Element Layout(AddressablesPopupPV v)
    {
        // Words assigns v.Message, so it must run before the component is added to that label's
        // object.
        var words = v.Words("Before you run", "", "", Palette.TealDeep);
        v.Message.SceneObject.AddComponent<AddressablePopupPanelLabelMaker>();
        return v.Panel(
            StackName.Boot,
            ErrorPanels.AddressablesPopup,
            "down",
            Palette.Sun,
            words,
            v.Controls(Parts.Button("Go ahead", v.OnDoAction, Look.Main).As(out v.Ok)));
    }
}
