using Trailvex.Client.Player;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.PlayerScreens;

/// <summary>Controls the details screen of one piece of gear, where it is upgraded.</summary>
public class GearDetailsPVC : KelvadiPVCBehaviour<GearDetailsPV>
{
    private static readonly ILog log = LogManager.GetLogger(nameof(GearDetailsPVC));

    internal PanelTypeAssetReference gearUpgradedPanel = new(PlayerPanels.GearUpgraded);

    // Set before the push.
    public Gear? GearContext { get; set; }

    /// <summary>Null for gear that the player doesn't own.</summary>
    public InventoryItemInstance? ItemContext { get; set; }

    /// <summary>The player has closed the screen.</summary>
    public bool Complete { get; set; }

    public bool DidGearUpgrade { get; set; }

    public override async FrameTask ViewWillAppear()
    {
        await base.ViewWillAppear();
        if (GearContext == null)
        {
            log.Error("Can't display gear! No context was set");
            return;
        }

        ShowCoins();
        View!.SetShowcasedGear(GearContext, ItemContext);
    }

    public override void ViewDidAppear()
    {
        base.ViewDidAppear();
        RefreshSparksText(null);
    }

    /// <param name="progressText">When not null, the progress bar is refreshed too.</param>
    public void RefreshSparksText(Label? progressText)
    {
        if (View is not { } view || GearContext is not { } gear)
            return;
        var sparks = ItemContext == null ? 0 : PlayerController.GetCountOfSparksForGear(ItemContext);
        view.Sparks.Text = $"{sparks:N0}";
        if (progressText == null)
            return;
        if (gear.IsMaxLevel(ItemContext))
            progressText.Text = GearDetailsPV.MaxText;
        else
            view.SetProgressBarValue(sparks, gear.GetNextGearLevel(ItemContext).ExperiencePoints);
    }

    /// <summary>Upgrades the gear by one level and shows the upgrade popup. Refreshes the inventory afterwards, on failure too.</summary>
    public async FrameTask PreformUpgrade(Label progressText)
    {
        try
        {
            if (await pvcHelper.CoverUntil(playerController.UpgradeGear(ItemContext)) is not { } response)
                return;
            WWiseHelper.PostEventWithoutCallback(GearContext!.UpgradedSFX);
            DidGearUpgrade = true;
            await pvcHelper.MainPVCActionThenPush<GearUpgradedPVC>(gearUpgradedPanel, upgraded => upgraded.Context = response);
        }
        catch (Exception e) when (e is not OperationCanceledException)
        {
            log.Error("Failed to upgrade gear", e);
            throw;
        }
        finally
        {
            await playerController.RefreshLocalPlayerInventory();
            if (View != null) // a restart may have unloaded the screen
            {
                ItemContext = playerController.GetItemInstanceFromInstanceId(ItemContext?.InstanceId);
                ShowCoins();
                RefreshSparksText(progressText);
            }
        }
    }

    private void ShowCoins() => View!.Coins.Text = $"{playerController.Coins:N0}";
}
