using Trailvex.Client.Player;

namespace Trailvex.Client.Utility;

/// <summary>Level queries about a gear and the player's instance of it. A null instance counts as level 1.</summary>
public static class GearExtensions
{
    public static GearLevel GetGearLevel(this Gear gear, InventoryItemInstance? instance) =>
        gear.GetGearFromLevel(instance.GetGearLevelOrOne());

    /// <summary>The next level; the current one at the highest level.</summary>
    public static GearLevel GetNextGearLevel(this Gear gear, InventoryItemInstance? instance) =>
        gear.GetGearFromLevel(instance.GetGearLevelOrOne() + 1);

    /// <summary>The previous level; the current one at the lowest level.</summary>
    public static GearLevel GetPreviousGearLevel(this Gear gear, InventoryItemInstance? instance) =>
        gear.GetGearFromLevel(instance.GetGearLevelOrOne() - 1);

    public static bool IsUpgradableWithExp(this Gear gear, InventoryItemInstance? instance) =>
        instance != null && PlayerController.GetCountOfSparksForGear(instance) >= gear.GetNextGearLevel(instance).ExperiencePoints;

    public static bool IsUpgradableWithCurrency(this Gear gear, InventoryItemInstance? instance) =>
        gear.GetNextGearLevel(instance) is var next && PlayerController.Instance.GetCurrencyAmount(next.Currency) >= next.Cost;

    public static bool IsUpgradeable(this Gear gear, InventoryItemInstance? instance) =>
        gear.IsUpgradableWithExp(instance) && gear.IsUpgradableWithCurrency(instance);

    public static bool IsMaxLevel(this Gear gear, InventoryItemInstance? instance) =>
        instance != null && gear.GetGearLevel(instance).Level == gear.GearLevels[^1].Level;

    /// <summary>The artwork of a collectible instance, or else that of the gear.</summary>
    public static async FrameTask<Sprite?> GetInstanceSprite(this Gear gear, InventoryItemInstance? instance)
    {
        if (instance.IsNft() && await ImageCacheController.Instance.GetSprite(instance) is { } own)
            return own;
        return await gear.ImageReference.LoadIfAny();
    }
}
