using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Store;

/// <summary>An amount of one currency or item in a purchase modal.</summary>
public class PurchaseModalListItem : Component
{
    internal const float Height = 72;

    /// <summary>Null in a currency row, whose icon is part of its text.</summary>
    private Image? image;

    private Label amountText = null!;

    /// <summary>Does nothing in a row without an image.</summary>
    public void Initialize(int amount, Sprite? icon)
    {
        if (image.Exists())
            (image.Sprite, amountText.Text) = (icon, $"x{amount}");
    }

    public async FrameTask Initialize(int amount, SpriteAssetReference? iconReference) =>
        Initialize(amount, await iconReference.LoadIfAny());

    public void Initialize(int amount, SpriteSheet? spriteAsset) => amountText.ShowWithIcon($"{amount}", spriteAsset);

    internal static Element CurrencyLayout(PurchaseModalListItem v) => Well(Amount(v));

    internal static Element ItemLayout(PurchaseModalListItem v) => Well(Ui.Image().As(out v.image).Size(44, 44), Amount(v));

    private static Element<Label> Amount(PurchaseModalListItem v) => Ui.Text("", Look.Heading with { Size = 30 }).As(out v.amountText);

    private static Element Well(params Element[] content) => Ui.Row(content).AlignTo(Align.Center).Gap(6).Back(Look.Well).Flex();
}
