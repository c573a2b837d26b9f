/*
 * Collects a yes or no for one purchase. Layout registers a subview template for each kind of
 * purchase; Setup shows the one for the item and fills in its price, note and button style. Both
 * buttons end in Answer, which finishes the modal. PurchaseConfirmationModalPVC calls Setup when
 * the view appears and reads confirmedPurchase once its wait is over.
 */
using Trailvex.Client.Player;
using Trailvex.Client.UI;

namespace Trailvex.Client.Store;

/// <summary>Shows what an item contains and what it costs.</summary>
[Template("ui/PurchaseConfirmation")]
public class PurchaseConfirmationModalPV : PurchaseModalPV<PurchaseConfirmationModalPVC, PurchaseConfirmationModalPV>, ILayout<PurchaseConfirmationModalPV>
{
    public bool confirmedPurchase { get; private set; }

    public static Element Layout(PurchaseConfirmationModalPV v)
    {
        v.subviewsDict[PurchaseModalType.Single] = PurchaseModalSubviewSingleItem.Template("", "Buy");
        v.subviewsDict[PurchaseModalType.Multiple] = PurchaseModalSubviewMultipleItems.Template("", "Buy");
        v.subviewsDict[PurchaseModalType.Donation] = Ui.Template<PurchaseModalSubview>(subview => PurchaseModalSubview.Layout(subview, "", "Donate"));
        return v.Popup(Ui.Column(Parts.TextButton("Cancel", v.OnCancel).OnBackKey(), Ui.Space(12)));
    }

    public void Setup(BaseItem baseItem)
    {
        // Clears the answer of an earlier showing, so that a modal closed without a button press
        // doesn't count as confirmed.
        confirmedPurchase = false;
        var shown = ShowSubview(baseItem, OnConfirmButtonPressed, sounds: null);
        var icon = baseItem.VirtualCurrency?.SpriteAssetReference;
        icon?.LoadAndThen(sprites =>
        {
            // The sprites can arrive after the subview is gone, so the header is checked first.
            if (shown.headerTextObj.Exists())
                shown.headerTextObj.Sprites = sprites;
        });
        // The tag stands for the currency icon and is left out if there is none: a price of 250
        // reads "<sprite=0>250?" with an icon and "250?" without.
        shown.headerTextObj.Text = $"Purchase for \n{(icon == null ? "" : "<sprite=0>")}{baseItem.VirtualCurrencyPrice}?";
        if (baseItem is Gear gear && !PlayerController.Instance.IsGearLockedForPlayer(gear))
            shown.AddNote("You have one already.");
        if (PlayerController.Instance.Coins < baseItem.VirtualCurrencyPrice)
            shown.confirmButton.GetComponent<Shape>()!.Style = Look.Disabled; // it can still be pressed, and tells what is missing
        shown.Transform.SiblingIndex = 0;
    }

    public void OnConfirmButtonPressed() => Answer(true);
    public void OnCancel() => Answer(false);

    private void Answer(bool confirmed)
    {
        // Stored before OnFinished, because the waiting controller reads it as soon as the modal
        // completes.
        confirmedPurchase = confirmed;
        OnFinished();
    }
}
