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

/// <summary>Orders whose direction is chosen while the game runs.</summary>
internal static class OrderExtensions
{
    public static IOrderedEnumerable<T> InDirection<T, TKey>(this IEnumerable<T> list, Func<T, TKey> key, bool descending) =>
        descending ? list.OrderByDescending(key) : list.OrderBy(key);

    public static IOrderedEnumerable<T> ThenInDirection<T, TKey>(this IOrderedEnumerable<T> list, Func<T, TKey> key, bool descending) =>
        descending ? list.ThenByDescending(key) : list.ThenBy(key);
}
