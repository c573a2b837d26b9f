/*
 * Lays a bundle's contents side by side in one row of the purchase modal. Template builds the
 * empty row, and Setup, which ShowSubview calls on a fresh copy, fills it and then posts one sound
 * for the whole bundle.
 */
namespace Trailvex.Client.Store;

/// <summary>Lists a bundle's whole contents: its currencies, then each item with its count.</summary>
public class PurchaseModalSubviewMultipleItems : PurchaseModalSubview
{
    private RectTransform itemParent = null!;

    public override void Setup(
        Bundle bundle, ListItemDict listItemDict, SpriteAssetDict currencySpriteAssets, AudioEventRewardTypeDict? audioEventRewardTypeDict)
    {
        base.Setup(bundle, listItemDict, currencySpriteAssets, audioEventRewardTypeDict);
        foreach (var entry in bundle.VirtualCurrencies ?? [])
            AddCurrencyRow(itemParent, entry, listItemDict, currencySpriteAssets);
        // Repeated ids share a row: items A, B, A give A with 2, then B with 1.
        foreach (var group in (bundle.Items ?? []).GroupBy(item => item.Id))
            AddItemRow(itemParent, group.First(), group.Count(), listItemDict);
        PostRewardSound(bundle.Items, bundle.VirtualCurrencies, audioEventRewardTypeDict);
    }

    internal static PurchaseModalSubviewMultipleItems Template(string header, string button) => Ui.Template<PurchaseModalSubviewMultipleItems>(v =>
        Layout(v, header, button, Ui.Row().Gap(8).Size(0, PurchaseModalListItem.Height).To<RectTransform>().As(out v.itemParent)));
}
