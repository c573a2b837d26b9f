using System.Collections;
using Trailvex.Client.Datastore;
using Trailvex.Client.Events;
using Trailvex.Client.Host;
using Trailvex.Client.Map;
using Trailvex.Client.Matchmaking;
using Trailvex.Client.Missions;
using Trailvex.Client.Player;
using Trailvex.Client.Run;
using Trailvex.Client.RunScreens;
using Trailvex.Client.Screens;
using Trailvex.Client.Services;
using Trailvex.Client.Social;
using Trailvex.Client.Store;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.PlayerScreens;

/// <summary>Keeps the items of one kind.</summary>
public class TypeFilter : IFilter
{
    internal ItemKind type;

    public IEnumerable ApplyFilter(IEnumerable list) => list.Cast<InventoryItemInstance>().Where(instance => KindOf(instance.Item) == type);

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
