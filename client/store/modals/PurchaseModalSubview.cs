using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Store;

/// <summary>The body of a purchase modal: the item's picture, a header and a button. Its subclasses list the contents.</summary>
public class PurchaseModalSubview : Component
{
    private const string CoinsCode = "CN";

    internal Label headerTextObj = null!;
    internal Button confirmButton = null!;

    private Image headerImage = null!;
    private Label itemText = null!;

    /// <param name="audioEventRewardTypeDict">Null plays no sound.</param>
    public virtual void Setup(
        BaseItem baseItem, ListItemDict listItemDict, SpriteAssetDict currencySpriteAssets, AudioEventRewardTypeDict? audioEventRewardTypeDict) =>
        ShowHeader(baseItem);

    /// <param name="audioEventRewardTypeDict">Null plays no sound.</param>
    public virtual void Setup(
        Bundle bundle, ListItemDict listItemDict, SpriteAssetDict currencySpriteAssets, AudioEventRewardTypeDict? audioEventRewardTypeDict) =>
        ShowHeader(bundle);

    public async FrameTask SetupItemImage(BaseItem item)
    {
        if (item.ImageReference is { } picture)
            headerImage.Sprite = await picture.LoadCached();
    }

    /// <param name="contents">The elements between the texts and the button.</param>
    internal static Element Layout(PurchaseModalSubview v, string header, string button, params Element[] contents) => Ui.Column(
        Ui.Layer(Ui.Image().As(out v.headerImage).Fill(20, 20, 20, 20)).Back(new(Palette.Sand)).Size(0, 190),
        Ui.Space(24),
        Ui.Column([
            Ui.Text(header, Look.Title.At(Align.Center) with { LineHeight = 1.25f }).As(out v.headerTextObj),
            Ui.Text("", Look.Body.At(Align.Center)).As(out v.itemText),
            .. contents,
            Parts.Button(button, (Action?)null, Look.Main).As(out v.confirmButton),
        ]).Padding(28, 0).Gap(16),
        Ui.Space(8));

    /// <summary>Adds a line below the item's description.</summary>
    internal void AddNote(string note) => itemText.Text += $"\n<b>{note}</b>";

    /// <summary>Null when there is no template for such a row.</summary>
    protected static PurchaseModalListItem? AddCurrencyRow(RectTransform parent, VirtualCurrencyQuantity entry, ListItemDict rows, SpriteAssetDict sprites)
    {
        var row = AddRow(parent, ItemType.Currency, rows);
        row?.Initialize((int)entry.Quantity, sprites.FindOrLog(entry.Currency?.CurrencyCode ?? ""));
        return row;
    }

    /// <summary>Null when there is no template for such a row.</summary>
    protected static PurchaseModalListItem? AddItemRow(RectTransform parent, BaseItem item, int amount, ListItemDict rows)
    {
        var row = AddRow(parent, ItemType.Item, rows);
        row?.Initialize(amount, item.ImageReference).Forget();
        return row;
    }

    /// <summary>Posts at most one sound: that of fragments, else of sparks, else of coins.</summary>
    protected static void PostRewardSound(List<BaseItem>? items, List<VirtualCurrencyQuantity>? currencies, AudioEventRewardTypeDict? sounds)
    {
        AudioEventRewardType? reward = HasItem("Fragment") ? AudioEventRewardType.Fragments
            : HasItem("Spark") ? AudioEventRewardType.Sparks
            : currencies?.Exists(entry => entry.Currency?.CurrencyCode == CoinsCode) == true ? AudioEventRewardType.Coins
            : null;
        if (sounds != null && reward != null)
            WWiseHelper.PostEventWithoutCallback(sounds.FindOrLog(reward.Value));

        bool HasItem(string word) => items?.Exists(item => item is Item { DisplayName: { } name } && name.Contains(word, StringComparison.Ordinal)) == true;
    }

    private static PurchaseModalListItem? AddRow(RectTransform parent, ItemType type, ListItemDict rows) =>
        rows.FindOrLog(type) is { } template ? SceneObject.Instantiate(template, parent) : null;

    private void ShowHeader(BaseItem item)
    {
        itemText.Text = $"<b>{item.DisplayName}</b>\n{item.Description}";
        SetupItemImage(item).Forget();
    }
}
