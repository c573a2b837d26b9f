/*
 * Builds the overlay shown as a run begins: a heading above a centred row for the team. The row is
 * empty at first; playersList is bound to it here, and RunStartPVC supplies the players when the
 * view is about to appear.
 */
using Trailvex.Client.Matchmaking;
using Trailvex.Client.UI;

namespace Trailvex.Client.RunScreens;

[Template("ui/RunStart")]
public partial class RunStartPV : ILayout<RunStartPV>
{
    public static Element Layout(RunStartPV v)
    {
        v.panelType = new(RunScreenPanels.RunStart);
        v.provider = new(StackName.Critical.ProviderId);
        v.runStartSfx = Parts.Sound("Run_Start");
        var team = Ui.Row().AlignTo(Align.Center).Gap(8).With(out v.playersList).Size(520, 340);
        v.playersList.FillWith<RunningPlayerListItem>(team);
        return Ui.Layer(
            Ui.Shape(Look.Dim).Fill(),
            Ui.Column(Ui.Text("Off you go", Look.Display.On(Palette.Paper).At(Align.Center) with { Size = 76 }), team)
                .AlignTo(Align.Center).Gap(36).Place(Align.Center).With(out PanelMotion _)
        ).Fill();
    }
}
