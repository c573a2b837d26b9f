using Trailvex.Client.UI;

namespace Trailvex.Client.Store;

/// <summary>Base of the confirmation and success modals. Their body is a subview, instantiated for each item.</summary>
public abstract class PurchaseModalPV<Tpvc, Tpv> : AbstractGenericModalPopupPV<Tpvc, Tpv>
    where Tpvc : IPanelViewController
    where Tpv : PurchaseModalPV<Tpvc, Tpv>
{
    internal readonly SubviewsDict subviewsDict = [];
    internal readonly ListItemDict listItemDict = [];
    internal readonly SpriteAssetDict currencySpriteAssets = [];

    private RectTransform subviewParent = null!;
    private PopupMotion motion = null!;

    /// <summary>Null until the first item is shown.</summary>
    protected PurchaseModalSubview? subview { get; private set; }

    /// <summary>Replaces the subview. Its button is wired first, so that the modal can be closed whatever the content lacks.</summary>
    /// <param name="sounds">Null plays no sound.</param>
    protected PurchaseModalSubview ShowSubview(BaseItem item, Action onConfirm, AudioEventRewardTypeDict? sounds)
    {
        subview?.SceneObject.SetActive(false);
        SceneObject.Destroy(subview?.SceneObject);
        var template = subviewsDict.FindOrLog(GetModalType(item)) ?? Ui.Template<PurchaseModalSubview>(v => PurchaseModalSubview.Layout(v, "", "OK"));
        subview = SceneObject.Instantiate(template, subviewParent);
        subview.confirmButton.OnClick.AddListener(onConfirm);
        motion.ShowBody();
        if (item is Bundle bundle)
            subview.Setup(bundle, listItemDict, currencySpriteAssets, sounds);
        else
            subview.Setup(item, listItemDict, currencySpriteAssets, sounds);
        return subview;
    }

    /// <summary>The layout of the popup around the subview, with the rows and text sprites that both modals use.</summary>
    protected Element Popup(params Element[] others)
    {
        listItemDict[ItemType.Currency] = Ui.Template<PurchaseModalListItem>(PurchaseModalListItem.CurrencyLayout);
        listItemDict[ItemType.Item] = Ui.Template<PurchaseModalListItem>(PurchaseModalListItem.ItemLayout);
        currencySpriteAssets["CN"] = Assets.Get<SpriteSheet>("text-sprites/Coins");
        currencySpriteAssets["MD"] = Assets.Get<SpriteSheet>("text-sprites/Medals");
        var body = Ui.Column(others).Back(Look.Popup).Clip();
        subviewParent = body.Transform;
        var popup = Parts.PopupFrame(body, out motion);
        motion.WaitsForContent = true;
        return popup;
    }

    private static PurchaseModalType GetModalType(BaseItem item) => item switch
    {
        Bundle { DisplayName: { } name } when name.Contains("Donation", StringComparison.Ordinal) => PurchaseModalType.Donation,
        Bundle { VirtualCurrencies: { } currencies, Items: { } items } when currencies.Count + items.Count > 1 => PurchaseModalType.Multiple,
        _ => PurchaseModalType.Single,
    };
}
