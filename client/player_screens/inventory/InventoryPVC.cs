/*
 * Loads the player's inventory, passes the screen's appearance steps on to InventoryPV, and
 * supplies the gear lists that it shows. LoadRequirements starts LoadInventory, and the view later
 * reads the result from PlayerController. CreateGearAndLevel is static and builds a new list on
 * each call, so callers may sort or filter it freely.
 */
using Trailvex.Client.Host;
using Trailvex.Client.Player;
using Trailvex.Client.UI;

namespace Trailvex.Client.PlayerScreens;

/// <summary>Controls the inventory screen, and loads the inventory before it appears.</summary>
public class InventoryPVC : KelvadiPVCBehaviour<InventoryPV>
{
    /// <summary>
    /// Unowned gear with this word in its name stays out of the list; the match is case-sensitive.
    /// Owned gear is listed regardless.
    /// </summary>
    private const string SecretName = "Mystery";

    private static readonly ILog log = LogManager.GetLogger(nameof(InventoryPVC));

    /// <summary>The player's gear. Dev-only gear is included only on the dev backend.</summary>
    /// <param name="showLockedGear">Also includes obtainable gear that the player doesn't own.</param>
    public static List<ItemGear> CreateGearAndLevel(bool showLockedGear)
    {
        var isDev = BootstrapperController.Instance.IsUsingDev;
        // A missing inventory counts as empty. There is one entry per instance, so two instances
        // of the same gear give two entries.
        var owned = (PlayerController.Instance.InventoryItemInstances ?? [])
            .Where(instance => instance.Item is Gear gear && (isDev || !gear.DevOnly))
            .Select(instance => new ItemGear(instance, (Gear)instance.Item!))
            .ToList();
        if (!showLockedGear)
            return owned;

        var ownedGear = owned.Select(entry => entry.Gear).ToHashSet();
        // Comparing with true keeps gear that has no name: the null result of Contains is not
        // true. Gear already owned is skipped, so it doesn't appear a second time without an
        // instance.
        var others = GameDataController.Instance.GetAllOfType<Gear>().Where(gear =>
            !gear.IsForNPC && (isDev || !gear.DevOnly) && gear.DisplayName?.Contains(SecretName, StringComparison.Ordinal) != true
                && !ownedGear.Contains(gear));
        return [.. owned, .. others.Select(gear => new ItemGear(null, gear))];
    }

    public override List<Task> LoadRequirements() => [LoadInventory().AsTask()];

    public async FrameTask LoadInventory()
    {
        log.Info("Start loading tasks");
        await playerController.LookupLocalPlayerInventory();
        log.Info("Finished first loading task");
        // Must follow the lookup, as it loads sprites for the items that the lookup brought in.
        await playerController.LoadAllNftSpritesInInventory();
        log.Info("Completed all loading tasks.");
    }

    public override async FrameTask ViewWillAppear()
    {
        // A restart releases the stack, also while the inventory is loading.
        View!.ViewWillAppear(isAlone: pvcHelper.MainStack.Cached?.FirstOrDefault() == (IPanelViewController)this);
        await base.ViewWillAppear();
    }

    public override void ViewDidAppear()
    {
        // The view subscribes and starts filling its list before the base class handles the
        // appearance.
        View!.ViewDidAppear();
        base.ViewDidAppear();
    }

    public override void ViewWillDisappear()
    {
        View!.ViewWillDisappear();
        base.ViewWillDisappear();
    }
}
