/*
 * Lays out the items tab's filter sheet, with one filter for each ItemKind and two orders. Name
 * comes first, so it is the starting order, the same one that RemoveSort restores. The tag
 * references are made here but loaded in Start, so Layout has to run before it.
 */
namespace Trailvex.Client.PlayerScreens;

public partial class ItemFilterView : ILayout<ItemFilterView>
{
    public static Element Layout(ItemFilterView v)
    {
        (v.fragmentsTagRef, v.sparksTagRef, v.pulseTagRef) = (new("tags/GearFragment"), new("tags/GearSpark"), new("tags/Pulse"));
        return FilterSheet.Build(
            v,
            FilterSheet.Section(
                "Kind",
                FilterSheet.Filter("hammer", "Fragments", new TypeFilter { type = ItemKind.Fragment }),
                FilterSheet.Filter("star", "Sparks", new TypeFilter { type = ItemKind.Spark }),
                FilterSheet.Filter("signal", "Pulses", new TypeFilter { type = ItemKind.Pulse }),
                FilterSheet.Filter("bag", "Everything else", new TypeFilter { type = ItemKind.Misc })),
            FilterSheet.Order(
                v,
                ("sort", "Name", new ItemSorter()),
                ("hammer", "Ready to craft", new ItemSorter { sortMode = ItemSorter.SortMode.Craftable })));
    }
}
