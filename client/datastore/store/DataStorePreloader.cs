namespace Trailvex.Client.Datastore;

/// <summary>Gives each game of the process a global data store of its own, before anything writes to it.</summary>
public static class DataStorePreloader
{
    /// <summary>Whether the global store exists.</summary>
    public static bool init { get; private set; }

    /// <summary>The synchronization context of the game that owns the current store.</summary>
    private static SynchronizationContext? game;

    [BeforeFirstScene(20)]
    public static void Preload()
    {
        if (game == SynchronizationContext.Current)
            return;
        game = SynchronizationContext.Current;
        DataStore.globalDataStoreObject = new();
        init = true;
    }
}
