/*
 * Builds the two shapes of store card and hands their parts to the StoreItem component that later
 * draws into them. Card and WideCard supply only the body, while Make adds what they share: the
 * item asset, the sale tag, the sold-out layer, the stock badge and the click. Texts start empty
 * and the overlays start hidden, because SetUI fills and shows them once the panel initializes its
 * sections.
 */
using Trailvex.Client.UI;

namespace Trailvex.Client.Store;

public partial class StoreItem
{
    /// <summary>
    /// Cell height in a section's grid. Card's fixed parts take 150 + 50 + 4 + 48 = 252 of it
    /// before padding, so a change to one of them must be weighed against this.
    /// </summary>
    internal const float Height = 266;
    internal const float WideHeight = 124;

    private const float Tint = 0.28f;

    /// <summary>An upright card, for a row of several.</summary>
    /// <param name="itemId">The asset id of the item that it sells.</param>
    internal static Element<StoreItem> Card(string itemId, Color ground) => Make(itemId, v => Ui.Column(
        Ui.Layer(Ui.Image().As(out v.mainImage).Fill(24, 30, 24, 18)).Back(new(ground.WithAlpha(Tint), new Corners(22, 22, 0, 0))).Size(0, 150),
        Ui.Column(Header(v, Look.Body.At(Align.Center)).Size(0, 50), Price(v).Size(0, 48)).Gap(4).Padding(10, 2)));

    /// <summary>A card that fills its row.</summary>
    internal static Element<StoreItem> WideCard(string itemId, Color ground) => Make(itemId, v => Ui.Row(
        Ui.Image().As(out v.mainImage).Back(new(ground.WithAlpha(Tint), 16)).Padding(8, 8).Size(94, 94),
        Header(v, Look.Label).Flex(),
        Price(v).Size(122, 62)
    ).AlignTo(Align.Left).Gap(16).Padding(16, 0));

    private static Element<StoreItem> Make(string itemId, Func<StoreItem, Element> body)
    {
        var card = Ui.Layer().Back(Look.Card).To<StoreItem>();
        var v = card.Component;
        v.item = Assets.Get<BaseItem>(itemId);
        v.outOfStockToast = Assets.Get<ToastPanelType>(StorePanels.SoldOutToast);
        (v.activeSwatch, v.disabledSwatch, v.darkGraySwatch) = (Parts.Swatch("ConfirmGreenHighlight"), Parts.Swatch("InactiveGray"), Parts.Swatch("Black"));

        var sale = Parts.Tag("Sale", Palette.Berry).Place(Align.TopLeft, 8, -8).Inactive();
        var soldOut = Ui.Layer(Ui.Text("Sold out", Look.Heading.On(Palette.Paper)).Place(Align.Center, 0, 20))
            .Back(Look.Dim with { Radius = 22 }).Fill().Inactive();
        (v.saleDisplay, v.soldOutOverlay) = (sale.Object, soldOut.Object);
        var stock = Ui.Layer(Ui.Text("", Look.Cap.On(Color.White).At(Align.Center)).As(out v.stockLimitText))
            .Padding(10, 0).Size(0, 28).Place(Align.TopRight, -8, -8)
            .To<Image>().As(out v.stockLimitBadge).Set(badge => badge.Corners = 12).Inactive();
        // Running body here assigns the image, header and price fields that SetUI needs. The array
        // order becomes the sibling order, with the overlays after the body that they cover.
        foreach (var part in new[] { body(v).Fill(), sale, soldOut, stock })
            part.Transform.SetParent(card.Transform, keepWorldPlacement: false);
        // DisableButtonVB is given no button, so it falls back to the one on the card itself and
        // the whole card stops responding while the store is disabled.
        return card.Name(v.item.Name).OnClick(() => v.OnSelected().Forget()).Heard().With(out DisableButtonVB _);
    }

    private static Element<Label> Header(StoreItem v, TextStyle style) =>
        Parts.Name("", style with { Weight = FontWeight.Bold, LineHeight = 1.15f }).Set(name => name.MaxLines = 2).As(out v.headerText);

    private static Element<Image> Price(StoreItem v) =>
        Ui.Layer(Ui.Text("", Look.Label.At(Align.Center) with { Weight = FontWeight.Bold }).As(out v.priceText))
            .To<Image>().As(out v.priceImage).Set(back => (back.Corners, back.Color) = (14, Palette.Off));
}
