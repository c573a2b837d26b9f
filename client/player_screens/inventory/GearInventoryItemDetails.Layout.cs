/*
 * Builds the gear details panel and hands its elements to the fields that the display methods
 * write to, so it has to run before them. The buttons look up their callbacks when pressed, which
 * lets these be set later.
 */
using Trailvex.Client.UI;

namespace Trailvex.Client.PlayerScreens;

public partial class GearInventoryItemDetails : ILayout<GearInventoryItemDetails>
{
    public static Element Layout(GearInventoryItemDetails v)
    {
        var arrow = Parts.Icon("arrow-up", Palette.Sun, 28);
        // The arrow itself goes into the row below; keeping its object lets the display hide it
        // for gear that can't be upgraded.
        v.levelUpArrowIcon = arrow.Object;
        var progress = Ui.Column(
            Ui.Row(
                Ui.Image().As(out v.sparkImage).Size(32, 32),
                Parts.Bar(Palette.Sun, out v.progressBar, 20, Palette.Night.WithAlpha(0.4f)).Flex(),
                arrow
            ).AlignTo(Align.Left).Gap(8),
            Figure(Align.Right).As(out v.progressText)
        ).Gap(2);
        // The whole progress area is a button that opens the details, like the button below it.
        // Recipe starts inactive because SetShowcasedGearAsync shows either it or Details.
        var figures = Ui.Column(
            Ui.Row(Figure().As(out v.levelText), Ui.Space(12), Parts.Icon("heart", Palette.Paper, 24), Figure().As(out v.hpText)).AlignTo(Align.Left).Gap(8),
            Ui.Button(() => v.onShowDetails?.Invoke(), progress).Set(button => button.Transition = SelectableTransition.None).As(out v.upgradeButton),
            Ui.Space(),
            Parts.Button("Details", () => v.onShowDetails?.Invoke(), Look.Main).As(out v.detailsButton),
            Parts.Button("Recipe", () => v.onCraft?.Invoke(), Look.Main, "hammer").As(out v.recipeButton).Inactive()
        ).Gap(8).Fill(300, 170, 16, 46);
        var skills = Ui.Row().Gap(8).Place(Align.TopLeft, 16, -14).With<Element, SkillListHandler>(list =>
        {
            (list.ContentRoot, list.template) = (list.Transform, Ui.Template<SkillListItem>(SkillListItem.Mark));
            v.skillList = list;
        });
        return Ui.Layer(figures, skills);
    }

    private static Element<Label> Figure(Align align = Align.Left) =>
        Ui.Text("", Look.Label.On(Palette.Paper).At(align) with { Weight = FontWeight.Bold, TabularFigures = true });
}
