/*
 * Stacks the gear picture, in a canvas group of its own, over the skill's ground and icon.
 * TeammateSkillIcon thus swaps the two by alpha and fades everything through the outer group.
 */
using Trailvex.Client.UI;

namespace Trailvex.Client.RunScreens;

public partial class TeammateSkillIcon : ILayout<TeammateSkillIcon>
{
    public static Element Layout(TeammateSkillIcon v) => Ui.Layer(
        Ui.Image().Set(ground => ground.Corners = 38).As(out v.skillBG).Fill(),
        Ui.Image().As(out v.skillIcon).Fill(14, 14, 14, 14),
        Ui.Layer(Ui.Image().As(out v.gearPicture).Fill(10, 10, 10, 10)).Back(new(Palette.PineUp, 38)).Fill().With(out v.restingPicture),
        Ui.Shape(new(Color.Clear, 38, Palette.Paper, 4)).Fill()
    ).With(out v.canvasGroup);
}
