/*
 * Builds the panel for an outdated client. The update button gets no handler here because the
 * controller attaches one each time the panel is about to appear.
 */
using Trailvex.Client.UI;

namespace Trailvex.Client.Screens;

[Template("ui/ClientServerVersionError")]
public class ClientServerVersionErrorPV : ErrorPV, ILayout<ClientServerVersionErrorPV>
{
    public static Element Layout(ClientServerVersionErrorPV v) => v.Panel(StackName.Boot, ErrorPanels.ClientServerVersionError, "down", Palette.Sun,
        v.Words("Time for new shoes", "", "", Palette.TealDeep),
        v.Controls(Parts.Button("Get the update", (Action?)null, Look.Main).As(out v.Ok)),
        Parts.TextButton("Not now", () => v.Popper.Pop()).As(out v.Exit!));
}
