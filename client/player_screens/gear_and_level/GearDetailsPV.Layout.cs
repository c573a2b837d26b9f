/*
 * Builds the widgets of the gear details screen and stores the ones that change at run time in the
 * view's fields. Layout stacks a top bar, a page and a footer, and leaves their contents to Stage,
 * Sheet and Footer, which fill their own fields through out parameters. The texts that depend on
 * the gear start empty, so Layout must have run before SetShowcasedGear writes to them.
 */
using Trailvex.Client.UI;

namespace Trailvex.Client.PlayerScreens;

[Template("ui/GearDetails")]
public partial class GearDetailsPV : ILayout<GearDetailsPV>
{
    /// <summary>
    /// Offset at which the sheet starts, over the stage. The picture and the figures have to fit
    /// above it, so change it together with their sizes.
    /// </summary>
    private const float StageHeight = 274;

    public static Element Layout(GearDetailsPV v)
    {
        (v.panelType, v.provider) = (new(PlayerPanels.GearDetails), new(StackName.Main.ProviderId));
        var sparks = Parts.Chip("tokens/coin", Parts.ChipText().As(out v.Sparks));
        // The chip makes its icon itself, so the image is looked up among its children. It shows a
        // coin until SetShowcasedGearAsync replaces it with the gear's spark picture.
        v.HeaderSparkImage = sparks.Object.GetComponentInChildren<Image>(includeInactive: true)!;
        var bar = Parts.TopBar(Parts.Title("").As(out v.Name), v.OnClose, sparks, Parts.IconButton("share", v.OnClickShare, Look.QuietOnNight));
        // Looked up by name, so it depends on the top bar naming its button "Back". UpgradeAsync
        // disables this button during a request.
        v.Back = bar.Transform.Find("Back")!.GetComponent<Button>()!;
        return Ui.Layer(
            Ui.Shape(Look.NightBar).Fill(),
            Ui.Column(bar, Ui.Layer(Stage(v).Name("Stage"), Sheet(v)).Name("Page").Flex(), Footer(v).Name("Footer")).Name("SafeArea").Fill()
        ).Fill();
    }

    private static Element Stage(GearDetailsPV v)
    {
        // Created ahead of the rows because ShowLevel needs their scene objects, to hide them
        // together with the next figures at the maximum level.
        var (levelArrow, healthArrow) = (Parts.Icon("forward", Palette.Paper, 24), Parts.Icon("forward", Palette.Paper, 24));
        (v.NextLevelArrow, v.NextHPArrow) = (levelArrow.Object, healthArrow.Object);
        var figures = Ui.Column(
            Ui.Row(Ui.Image().As(out v.TypeImage).Size(50, 50), Ui.Text("", Look.Label.On(Palette.Paper)).As(out v.Playstyle)).AlignTo(Align.Left).Gap(12),
            Ui.Row(Figure().As(out v.Level).Flex(), levelArrow, NextFigure().As(out v.NextLevel)).AlignTo(Align.Left).Gap(8),
            Ui.Row(Parts.Icon("heart", Palette.Paper, 30), Figure().As(out v.HP).Flex(), healthArrow, NextFigure().As(out v.NextHP)).AlignTo(Align.Left).Gap(8),
            Ui.Text("Highest level reached", Look.Label.On(Palette.Paper)).As(out v.MaxLevelReached),
            Ui.Row(
                Ui.Image().As(out v.SparkImage).Size(34, 34),
                Parts.Bar(Palette.Sun, out v.Progress, 20, Palette.Night.WithAlpha(0.4f)).Flex(),
                Ui.Text("", Look.Small.On(Palette.Paper) with { Weight = FontWeight.Bold, TabularFigures = true }).As(out v.ProgressText)
            ).Name("Sparks").AlignTo(Align.Left).Gap(8)
        ).Name("Figures").Gap(6).Size(236, 0).Place(Align.TopRight, -16, -20);
        return Ui.Layer(
            Ui.Image("art/scenes/kit-room").Place(Align.Top),
            Ui.Shape(new(Color.White.WithAlpha(0.2f), 120)).Size(240, 240).Place(Align.TopLeft, 26, -18),
            Ui.Image().As(out v.Image).Size(250, 250).Place(Align.TopLeft, 14, -12),
            figures
        ).Back(new(Palette.PineLight)).Clip().Fill();
    }

    private static Element Sheet(GearDetailsPV v)
    {
        var content = Ui.Column(
            Ui.Text("", Look.Note).As(out v.Info).Padding(4, 0),
            List<GearStatListHandler>(Ui.Template<GearStatListItem>(), out v.StatList),
            List<SkillListHandler>(Ui.Template<SkillListItem>(), out v.SkillList)
        ).Gap(12).Padding(20, 20);
        return Ui.Layer(Ui.Scroll(out _, content).Fill()).Back(Look.Sheet).Clip().Fill(0, StageHeight);
    }

    private static Element Footer(GearDetailsPV v)
    {
        var costs = Ui.Row(
            Cost(Ui.Image("art/tokens/coin"), out v.UpgradeCoinCost),
            Ui.Text("you have", Look.Small.On(Palette.Mist)),
            Ui.Text("", Look.Small.On(Palette.Mist) with { Weight = FontWeight.Bold }).As(out v.Coins),
            Ui.Space(24),
            Cost(Ui.Image().As(out v.UpgradeCurrencyIcon), out v.UpgradeCurrencyCost)
        ).AlignTo(Align.Center).Gap(6);
        var upgrade = UpgradeButtonDecoration.Around(Parts.MainButton("Upgrade", v.OnUpgrade, "arrow-up").As(out v.Upgrade), out v.UpgradeDecoration);
        var footer = Ui.Column(Source(v), costs, upgrade).Gap(14).Padding(20, 16).Back(Look.NightBar);
        // The footer holds the source row as well as the costs and the button, so hiding it at the
        // maximum level hides all three.
        v.UpgradeFooter = footer.Object;
        return footer;
    }

    private static Element Source(GearDetailsPV v)
    {
        // Starts inactive, so the lock isn't seen before UpgradeButton has decided whether the
        // gear is locked. The whole row is stored, so that icon and text are switched together.
        var source = Ui.Row(
            Parts.Icon("lock", Palette.Sun, 44),
            Parts.Texts(Ui.Text("Not yours yet", Look.Heading.On(Palette.Paper)), Ui.Text("", Look.Body.On(Palette.Mist)).As(out v.sourceText)).Flex()
        ).AlignTo(Align.Left).Gap(18).Inactive();
        v.source = source.Object;
        return source;
    }

    private static Element Cost(Element token, out Label cost) =>
        Ui.Row(token.Size(38, 38), Ui.Text("", Look.Heading.On(Color.White)).As(out cost)).AlignTo(Align.Left).Gap(6);

    private static Element List<T>(ListItem template, out T handler) where T : ListHandler, new()
    {
        // The handler sits on the column whose transform is its content root, so the rows it makes
        // from the template land in that column. Both must be set before ShowStats or ShowSkills
        // asks for rows.
        var list = Ui.Column().Gap(12).With(out handler);
        (handler.ContentRoot, handler.template) = (list.Transform, template);
        return list;
    }

    private static Element<Label> Figure() => Ui.Text("", Look.Title.On(Palette.Paper).At(Align.Right));

    private static Element<Label> NextFigure() => Ui.Text("", Look.Title.On(Palette.Rarity[4]));
}
