using Trailvex.Client.Datastore;
using Trailvex.Client.Events;
using Trailvex.Client.Host;
using Trailvex.Client.Map;
using Trailvex.Client.Matchmaking;
using Trailvex.Client.Missions;
using Trailvex.Client.Player;
using Trailvex.Client.PlayerScreens;
using Trailvex.Client.Run;
using Trailvex.Client.RunScreens;
using Trailvex.Client.Screens;
using Trailvex.Client.Services;
using Trailvex.Client.Social;
using Trailvex.Client.Store;
using Trailvex.Client.Utility;

namespace Trailvex.Client.UI;

/// <summary>Lists for a moment's use.</summary>
public static class ListPool<T>
{
    private static readonly ObjectPool<List<T>> pool = new(null, list => list.Clear());

    /// <summary>An empty list, to be released once.</summary>
    public static List<T> Get() => pool.Get();

    public static void Release(List<T> list) => pool.Release(list);
}
