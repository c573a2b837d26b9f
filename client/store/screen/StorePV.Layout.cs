/*
 * Builds the store screen and fills the fields that the rest of StorePV works with. The top bar
 * and tabs supply the buttons to lock during a purchase, and the three sections are kept in
 * storeSections so that InitializeSections can redraw their cards. Section ties each group of
 * cards to its component, so a card left out of that call would never be initialized.
 */
using Trailvex.Client.Screens;
using Trailvex.Client.UI;

namespace Trailvex.Client.Store;

[Template("ui/Store")]
public partial class StorePV : ILayout<StorePV>
{
    public static Element Layout(StorePV v)
    {
        (v.panelType, v.provider) = (new(StorePanels.Store), new(StackName.Main.ProviderId));
        var coins = Parts.Chip("tokens/coin", Parts.ChipText().As(out var count)).With(out v.coinsMeter);
        (v.coinsMeter.currencyAssetRef, v.coinsMeter.countLabel) = (new("currencies/Coins"), count);
        var (bar, tabs) = (Parts.TopBar("Store", v.BackButtonPressed, coins), Ui.Make<MainTabs>());
        // Hidden buttons are included, so that one shown later is locked too. The cards are not in
        // this list: InternalPurchaseAsync turns their taps away while a purchase runs.
        v.NavButtons = [.. new[] { bar, tabs }.SelectMany(part => part.Object.GetComponentsInChildren<Button>(includeInactive: true))];

        Element[] sections = [EveryDay(), TopShelf(), Charity()];
        // Asking for the base type also finds StoreSection_Charity, whose override of Initialize
        // then runs with the others.
        v.storeSections = [.. sections.Select(section => section.Object.GetComponent<StoreSection>()!)];
        return Parts.Screen(bar, Ui.Scroll(out _, Ui.Column(sections).Gap(20).Padding(20, 20)), tabs);
    }

    private static Element<StoreSection> EveryDay() => Section<StoreSection>(
        Parts.Heading("Every day"),
        StoreItem.Card("items/Pulse", Palette.Sky),
        StoreItem.Card("bundles/BagOfSparks", Palette.Coral).Set(card => card.onSale = true),
        StoreItem.Card("bundles/BagOfFragments", Palette.Rarity[3]));

    private static Element<StoreSection> TopShelf() => Section<StoreSection>(
        Parts.Heading("Top shelf"),
        StoreItem.Card("gear/Emberdial", Palette.Sun),
        StoreItem.Card("bundles/TrailChest", Palette.Mint),
        StoreItem.Card("bundles/PocketOfMedals", Palette.Sky));

    /// <summary>
    /// Starts hidden, and SetupTimeRemaining shows it only after finding a running event with this
    /// asset's id.
    /// </summary>
    private static Element<StoreSection_Charity> Charity() => Section<StoreSection_Charity>(
        HeadingWithTime("Plant a hedgerow", out var time),
        StoreItem.WideCard("bundles/GreenbankTrustDonation", Palette.Mint)
    ).Set(section => (section.expirationText, section.charityEventAsset) = (time, Assets.Get<GameEvent>("events/PlantAHedgerow"))).Inactive();

    /// <summary>
    /// Puts the cards in one line, with as many columns as cards. Three cards get cells 266 high
    /// and a single one gets 124, so a lone card should be a WideCard.
    /// </summary>
    private static Element<T> Section<T>(Element heading, params Element<StoreItem>[] cards) where T : StoreSection, new() =>
        Ui.Column(heading, Ui.Grid(cards.Length, new(0, cards.Length > 1 ? StoreItem.Height : StoreItem.WideHeight), cards).Gap(10)).Gap(14)
            .To<T>().Set(section => section.storeItems = [.. cards.Select(card => card.Component)]);

    /// <summary>
    /// The label is handed out because its text stays empty until the charity section knows the
    /// time remaining.
    /// </summary>
    private static Element HeadingWithTime(string title, out Label time) => Ui.Row(
        Parts.Heading(title).Flex(),
        Ui.Row(Parts.Icon("clock", Palette.CoralDeep), Ui.Text("", Look.Body with { Weight = FontWeight.Bold }).As(out time)).AlignTo(Align.Left).Gap(8)
    ).AlignTo(Align.Left);
}
