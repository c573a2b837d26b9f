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
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Datastore;

/// <summary>Gives each game of the process a global data store of its own, before anything writes to it.</summary>
public static class DataStorePreloader
{
    /// <summary>The main thread of the game that has got its store.</summary>
    private static SynchronizationContext? game;

    [BeforeFirstScene(20)]
    public static void Preload()
    {
        if (game == SynchronizationContext.Current)
            return;
        game = SynchronizationContext.Current;
        DataStore.globalDataStoreObject = new();
    }
}
