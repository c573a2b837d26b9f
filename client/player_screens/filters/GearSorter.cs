using System.Collections;
using Trailvex.Client.Utility;

namespace Trailvex.Client.PlayerScreens;

/// <summary>Sorts gear: owned pieces first, then by the mode's key, highest first (names from A). Descending reverses the key.</summary>
public class GearSorter : ISorter
{
    internal SortMode sortMode;

    public IEnumerable Sort(IEnumerable list, bool descending)
    {
        var gear = list.Cast<ItemGear>();
        return sortMode switch
        {
            SortMode.Level => OwnedFirst(entry => entry.Item == null ? 0 : entry.Item.GetGearLevelOrOne()),
            SortMode.Upgrade => OwnedFirst(entry => !entry.Gear.IsMaxLevel(entry.Item) && entry.Gear.IsUpgradableWithExp(entry.Item) ? 1 : 0),
            SortMode.Energy => OwnedFirst(entry => entry.Item == null ? 0 : entry.Gear.GetGearLevel(entry.Item).Health),
            _ => gear.OrderByDescending(entry => entry.Item != null).ThenBy(entry => entry.Gear.DisplayName, descending),
        };

        IEnumerable OwnedFirst(Func<ItemGear, int> key) =>
            gear.OrderBy(entry => entry.Item != null, !descending).ThenBy(key, !descending);
    }

    public enum SortMode
    {
        /// <summary>By name.</summary>
        None = 0,
        Level = 1,

        /// <summary>By whether it has the sparks for its next level.</summary>
        Upgrade = 2,

        /// <summary>By health.</summary>
        Energy = 3,
    }
}
