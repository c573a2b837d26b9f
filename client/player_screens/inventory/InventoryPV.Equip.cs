/*
 * Equips a card's gear and shows it at once: after the checks, TryGearEquip moves the worn mark
 * from the previous card to the new one, starts the swing and the sound, and then sends the
 * request. A failed request returns false but leaves the card as it is; OnEquippedChangedReverted
 * redraws the list from what is worn after the rollback. Both keep equippedGearListItem pointing
 * at the worn card, so that the next equip knows which mark to remove.
 */
using Trailvex.Client.Host;
using Trailvex.Client.Player;
using Trailvex.Client.Utility;

namespace Trailvex.Client.PlayerScreens;

// Equipping gear.
public partial class InventoryPV
{
    private const float SwingDegrees = -15;
    private const float SwingScale = 1.3f;
    private const float SwingOutSeconds = 0.1f;
    private const float SwingBackSeconds = 0.15f;

    /// <summary>Equips the card's gear, updating the card before the backend responds. False when it can't be equipped or the request fails.</summary>
    public async FrameTask<bool> TryGearEquip(InventoryListItem listItem)
    {
        if (listItem.IsLocked || listItem.IsEquipped)
        {
            log.Warn("UI claims this is locked or equipped, rejecting equip button press...");
            return false;
        }

        if (listItem.Item is not Gear gear)
        {
            log.Info("Non-Gear item is currently selected. No equipping necessary.");
            return false;
        }

        if (gear.DevOnly && !BootstrapperController.Instance.IsUsingDev)
        {
            log.Info("We are not currently connected to the dev server -- rejecting equip button press for DevOnly gear...");
            return false;
        }

        OskelPlayerPrefs.LastEquippedGear = ""; // the player's choice stays on, also soon after a practice run
        if (equippedGearListItem.Exists())
            equippedGearListItem.OnUnequip();
        // Has to follow OnUnequip, which needs the previous card from this field.
        equippedGearListItem = listItem;
        listItem.UpdateDisplay(gear, listItem.ItemInstance, true, true);
        equippedLabel.SetActive(true);
        SwingPicture();
        WWiseHelper.PostEventWithoutCallback(gear.EquippedSFX);
        // A RequestErrorException turns into false; other exceptions reach the caller.
        try
        {
            await PlayerController.Instance.SetEquippedGear(gear, listItem.ItemInstance, null);
            return true;
        }
        catch (RequestErrorException)
        {
            log.Info("Failed to update equipped gear");
            return false;
        }
    }

    /// <summary>Restores the cards after a failed equip request was rolled back.</summary>
    public void OnEquippedChangedReverted()
    {
        // Cleared first, so that it stays null when no listed card is worn.
        equippedGearListItem = null;
        foreach (var row in itemList.AllEntries.Cast<InventoryListItem>())
        {
            var isWorn = IsWorn(row.ItemInstance);
            row.UpdateDisplay(row.Item!, row.ItemInstance, false, isWorn);
            if (isWorn)
                equippedGearListItem = row;
        }

        // With nothing showcased, IsWorn gets null.
        equippedLabel.SetActive(IsWorn(showcased?.Instance));
    }

    private void SwingPicture()
    {
        var picture = itemIcon.Transform;
        // Join runs the rotation alongside the scale just appended: 0.1 seconds out to 1.3 and -15
        // degrees, then 0.15 seconds back.
        new Sequence()
            .Append(picture.TweenScale(SwingScale, SwingOutSeconds)).Join(picture.TweenRotation(SwingDegrees, SwingOutSeconds))
            .Append(picture.TweenScale(1, SwingBackSeconds)).Join(picture.TweenRotation(0, SwingBackSeconds));
    }
}
