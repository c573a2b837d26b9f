/*
 * Fills a modal body that has just one row, for which Template leaves room in itemParent.
 * ShowSubview sends a Bundle to the bundle overload and anything else to the item overload. Both
 * draw the header through the base class, add the row and post the sound last.
 */
using System.Numerics;

namespace Trailvex.Client.Store;

/// <summary>Lists one thing: an item, or a bundle's first currency, or else its first item.</summary>
public class PurchaseModalSubviewSingleItem : PurchaseModalSubview
{
    private RectTransform itemParent = null!;
    private PurchaseModalListItem? listItem;

    public override void Setup(
        BaseItem baseItem, ListItemDict listItemDict, SpriteAssetDict currencySpriteAssets, AudioEventRewardTypeDict? audioEventRewardTypeDict)
    {
        base.Setup(baseItem, listItemDict, currencySpriteAssets, audioEventRewardTypeDict);
        listItem = AddItemRow(itemParent, baseItem, 1, listItemDict);
        PostRewardSound([baseItem], null, audioEventRewardTypeDict);
    }

    public override void Setup(
        Bundle bundle, ListItemDict listItemDict, SpriteAssetDict currencySpriteAssets, AudioEventRewardTypeDict? audioEventRewardTypeDict)
    {
        base.Setup(bundle, listItemDict, currencySpriteAssets, audioEventRewardTypeDict);
        // A null or empty currency list falls through to the items, where only those with the
        // first one's id are counted: A, A, B shows A with 2.
        if (bundle.VirtualCurrencies is [var entry, ..])
            listItem = AddCurrencyRow(itemParent, entry, listItemDict, currencySpriteAssets);
        else if (bundle.Items is [var first, ..] items)
            listItem = AddItemRow(itemParent, first, items.Count(item => item.Id == first.Id), listItemDict);
        // Stretches the row to the edges of itemParent. There is no row when its template is
        // missing or the bundle is empty.
        if (listItem?.Transform is { } row)
            (row.AnchorMin, row.AnchorMax, row.SizeDelta) = (Vector2.Zero, Vector2.One, Vector2.Zero);
        PostRewardSound(bundle.Items, bundle.VirtualCurrencies, audioEventRewardTypeDict);
    }

    internal static PurchaseModalSubviewSingleItem Template(string header, string button) => Ui.Template<PurchaseModalSubviewSingleItem>(v =>
        Layout(v, header, button, Ui.Layer().Size(0, PurchaseModalListItem.Height).To<RectTransform>().As(out v.itemParent)));
}
