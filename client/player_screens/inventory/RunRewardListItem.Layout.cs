/*
 * Builds the row of a run reward and stores its parts in the view's fields while doing so, so
 * Layout has to run before SetStandard or a progress method writes to them. The texts start empty
 * and the pictures blank; those methods fill them in.
 */
using Trailvex.Client.UI;

namespace Trailvex.Client.PlayerScreens;

public partial class RunRewardListItem : ILayout<RunRewardListItem>
{
    private const float Height = 76;

    public static Element Layout(RunRewardListItem v)
    {
        var divider = Parts.Divider().Fill(0, 0, 0, Height - 2);
        v.divider = divider.Object;
        return Ui.Layer(
            Ui.Row(
                Ui.Layer(Ui.Image().As(out v.icon).Size(46, 46).Place(Align.Center)).Back(new(Palette.Sand, 14)).Size(60, 60),
                Ui.Column(
                    Parts.Name("").As(out v.rewardName),
                    Ui.Row(
                        Parts.Meter(Palette.Teal).As(out v.expBar).Size(120, 10),
                        Ui.Text("", Look.Small with { TabularFigures = true }).As(out v.gearLevel),
                        Parts.Icon("up", Palette.Teal, 20).As(out v.levelUpArrow)
                    ).AlignTo(Align.Left).Gap(8)
                ).Gap(2).Flex(),
                Ui.Image().As(out v.quantityIcon).Size(30, 30),
                Ui.Text("", Look.Heading with { Size = 30 }).As(out v.amountEarned)
            ).AlignTo(Align.Left).Gap(16),
            divider
        ).Size(0, Height);
    }
}
