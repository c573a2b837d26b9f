/*
 * Builds the element tree of the recipe screen and hands its labels, images and buttons to the
 * view's fields. Layout puts a top bar over a layer in which the stage, with the gear's picture,
 * level and health, lies behind a sheet with the description, skills, costs and craft button.
 * Texts start empty and are filled when the view shows a gear, so an element that the view writes
 * to must be assigned here.
 */
using Trailvex.Client.UI;

namespace Trailvex.Client.PlayerScreens;

[Template("ui/CraftingRecipeDetails")]
public partial class CraftingRecipeDetailsPV : ILayout<CraftingRecipeDetailsPV>
{
    /// <summary>
    /// Offset at which the sheet starts, which leaves the stage's picture in view above it.
    /// </summary>
    private const float StageHeight = 344;

    public static Element Layout(CraftingRecipeDetailsPV v)
    {
        (v.panelType, v.provider) = (new(PlayerPanels.CraftingRecipeDetails), new(StackName.Main.ProviderId));
        var balance = Parts.Chip("tokens/coin", Parts.ChipText().As(out v.Balance));
        var bar = Parts.TopBar(
            Parts.Title("").As(out v.Name),
            v.OnClickBack,
            balance,
            Parts.IconButton("share", v.OnClickShare, Look.QuietOnNight));
        var sheet = Sheet(v, out var money);
        // Both images show the recipe's currency, one beside the price and one in the balance
        // chip, so the view can set them in one loop. The sheet must be built first, as it yields
        // the price icon.
        v.MoneyIcons = [money, balance.Object.GetComponentInChildren<Image>(includeInactive: true)!];
        return Ui.Layer(
            Ui.Shape(Look.NightBar).Fill(),
            Ui.Column(bar, Ui.Layer(Stage(v), sheet).Back(new(Palette.Paper)).Flex()).Name("SafeArea").Fill()
        ).Fill();
    }

    private static Element Stage(CraftingRecipeDetailsPV v) => Ui.Layer(
        Ui.Image("art/scenes/workshop").Place(Align.Top),
        Ui.Image().As(out v.Image).Size(270, 270).Place(Align.Top, 0, -38),
        Ui.Layer(Ui.Text("", Look.Cap.On(Palette.Paper)).As(out v.Level)).Padding(12, 10).Back(new(Palette.Night, 12)).Place(Align.TopLeft, 24, -38),
        Ui.Row(Parts.Icon("heart", Palette.Mint, 22), Parts.ChipText().As(out v.HP)).AlignTo(Align.Left).Gap(8)
            .Padding(14, 7).Back(new(Palette.Night, 12)).Place(Align.TopRight, -20, -38)
    ).Back(new(Palette.Plum)).Clip().Fill();

    private static Element Sheet(CraftingRecipeDetailsPV v, out Image money)
    {
        var skills = Ui.Column().Gap(12).With(out v.SkillList);
        // The handler needs its item type and container before the view asks it to show skills.
        v.SkillList.FillWith<SkillListItem>(skills);
        var craft = Parts.MainButton("", v.OnClickCraft, "hammer").As(out v.ActionButton);
        // The button is made with an empty text; its inner label is kept so that the view can set
        // the wording later.
        v.CraftLabel = craft.Object.GetComponentInChildren<Label>(includeInactive: true)!;
        var costs = Ui.Row(
            Cost(Ui.Image().As(out v.UpgradeCurrencyIcon), out v.ItemCost, out v.UpgradeCurrencyCost),
            Cost(Ui.Image().As(out money), out v.CoinCost, out v.UpgradeCoinCost)
        ).Gap(12);
        // Costs, the missing-resources text and the button sit outside the scroll area, so a long
        // description or skill list can't push them out of reach.
        return Ui.Column(
            Ui.Scroll(out _, Ui.Column(
                Ui.Row(
                    Ui.Image().As(out v.TypeImage).Size(46, 46), Ui.Text("", Look.Label with { Weight = FontWeight.Bold }).As(out v.Playstyle)
                ).AlignTo(Align.Left).Gap(12),
                Ui.Text("", Look.Note).As(out v.Info),
                skills
            ).Gap(12).Padding(20, 20)).Flex(),
            Ui.Column(
                costs,
                Ui.Text("", Look.Body.On(Palette.Berry).At(Align.Center)).As(out v.MissingText),
                UpgradeButtonDecoration.Around(craft, out v.ActionDecoration)
            ).Gap(12).Padding(20, 20)
        ).Back(Look.Sheet).Clip().Fill(0, StageHeight);
    }

    private static Element Cost(Element token, out SceneObject box, out Label cost)
    {
        var card = Ui.Row(token.Size(46, 46), Ui.Text("", Look.Title with { Size = 34 }).As(out cost))
            .AlignTo(Align.Center).Gap(16).Back(Look.Card).Size(0, 84).Flex();
        // The box is the whole card, so hiding it removes the icon together with the number.
        box = card.Object;
        return card;
    }
}
