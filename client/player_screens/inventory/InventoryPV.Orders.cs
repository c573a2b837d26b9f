/*
 * Gives the player's gear in an order chosen by an index instead of by the filter panel.
 * EnumerateSortedItemGears picks the mode, sorts through SortByLevel or SortByRole, and then drops
 * locked gear that can't be crafted.
 */
using Trailvex.Client.Player;

namespace Trailvex.Client.PlayerScreens;

// Gear sort modes that are independent of the filter panel.
public partial class InventoryPV
{
    internal SortingMode[] sortingModes = [new() { sortMode = SortingMode.SortMode.Level }, new() { sortMode = SortingMode.SortMode.Role }];
    internal int sortingModeIndex;

    /// <summary>The unlocked gear and the craftable locked gear, in the current sort mode.</summary>
    public IEnumerable<ItemGear> EnumerateSortedItemGears(out SortingMode sortingMode)
    {
        // The remainder wraps a growing index: with two modes, index 2 gives Level again and 3
        // gives Role.
        sortingMode = sortingModes[sortingModeIndex % sortingModes.Length];
        // Energy and Upgradable have no sort here, so adding either to sortingModes makes this
        // throw.
        var sorted = sortingMode.sortMode switch
        {
            SortingMode.SortMode.Level => SortByLevel(),
            SortingMode.SortMode.Role => SortByRole(),
            _ => throw new NotSupportedException($"{sortingMode.sortMode} filter is not setup!"),
        };
        return sorted.Where(entry => !IsGearLockedForPlayer(entry.Gear)
            || entry.Gear is { IsNft: false, DevOnly: false } && PlayerController.Instance.IsItemCraftable(entry.Gear));
    }

    /// <summary>
    /// Owned and default gear comes first, then higher role priority. Gear without a role has a
    /// null priority, which sorts last within its group.
    /// </summary>
    public IEnumerable<ItemGear> SortByRole() => InventoryPVC.CreateGearAndLevel(showLockedGear)
        .OrderByDescending(entry => entry.Item != null || entry.Gear.IsDefault)
        .ThenByDescending(entry => entry.Gear.Role?.SortPriority);

    public static bool IsGearLockedForPlayer(Gear gear) => PlayerController.Instance.IsGearLockedForPlayer(gear);

    public class SortingMode
    {
        public Sprite? icon;
        public SortMode sortMode;

        public enum SortMode
        {
            Level = 0,
            Role = 1,
            Energy = 2,
            Upgradable = 3,
        }
    }
}
