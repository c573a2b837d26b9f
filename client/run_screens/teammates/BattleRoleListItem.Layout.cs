/*
 * Builds the tile that BattleRoleListItem.Dress later fills in. The frame extends 5 units past the
 * skill background on each side (120 − 2 × 5 = 110), so its colour shows as a border.
 */
using Trailvex.Client.UI;

namespace Trailvex.Client.RunScreens;

public partial class BattleRoleListItem : ILayout<BattleRoleListItem>
{
    public static Element Layout(BattleRoleListItem v)
    {
        // Both images are kept in locals because the fields and the element tree below need the
        // same two objects.
        var (frame, nameGround) = (Ui.Image().Set(image => image.Corners = 22).Fill(), Ui.Image().Set(image => image.Corners = 14).Fill());
        (v.Frame, v.NameBG, v.DefaultFrameColor) = (frame.Component, nameGround.Component, Palette.PineUp);
        var name = Parts.Name("", Look.Label.On(Palette.Paper).At(Align.Center)).As(out v.playerNameValue).Fill(6, 0, 6, 0);
        return Ui.Column(
            Ui.Layer(
                frame,
                Ui.Shape(new(Palette.Pine, 18)).Fill(5, 5, 5, 5),
                Ui.Image().Set(image => image.Corners = 18).As(out v.SkillBG).Fill(5, 5, 5, 5),
                Ui.Image().As(out v.Avatar).Fill(14, 14, 14, 14)
            ).Size(120, 120),
            Ui.Layer(nameGround, Ui.Shape(new(Palette.Night.WithAlpha(0.7f), 12)).Fill(3, 3, 3, 3), name).Size(120, 36)
        ).Gap(6);
    }
}
