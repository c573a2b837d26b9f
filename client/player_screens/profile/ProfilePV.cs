namespace Trailvex.Client;

[Template("ui/Profile")]
public class ProfilePV : PanelView, ILayout<ProfilePV>
{
    public static Element Layout(ProfilePV v) => Ui.Layer();
}
