/*
 * Derives an item's kind from the tags that ItemFilterView loads, and keeps the items whose kind
 * is the chosen one.
 */
using System.Collections;

namespace Trailvex.Client.PlayerScreens;

/// <summary>Keeps the items of one kind.</summary>
public class TypeFilter : IFilter
{
    internal ItemKind type;

    public IEnumerable ApplyFilter(IEnumerable list) => list.Cast<InventoryItemInstance>().Where(instance => KindOf(instance.Item) == type);

    /// <summary>
    /// The first matching tag decides, so an item with both the fragment and the spark tag is a
    /// Fragment. A null item gives Misc, and so does any item while the tags aren't loaded yet.
    /// </summary>
    private static ItemKind KindOf(BaseItem? item)
    {
        if (Has(ItemFilterView.fragmentsTag))
            return ItemKind.Fragment;
        if (Has(ItemFilterView.sparksTag))
            return ItemKind.Spark;
        return Has(ItemFilterView.pulseTag) ? ItemKind.Pulse : ItemKind.Misc;

        bool Has(GameDataTag? tag) => tag != null && item?.HasTag(tag) == true;
    }
}
