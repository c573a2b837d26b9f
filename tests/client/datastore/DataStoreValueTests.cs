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
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Tests;

public sealed class DataStoreValueTests : IDisposable
{
    public DataStoreValueTests() => DataStore.Clear();

    public void Dispose() => DataStore.Clear();

    [Fact]
    public void The_experience_last_shown_is_the_player_s_own_until_it_is_written()
    {
        using var game = new TestGame(new PlayerController());
        Assert.Equal(-1, DataStoreValues.CachedLocalPlayerExp);

        DataStoreValues.CachedLocalPlayerExp = 120;
        Assert.Equal(120, DataStore.Get<int>("level.LocalPlayerExp"));

        DataStoreValues.TryClearCachedLocalPlayerExp();
        Assert.False(DataStore.Has("level.LocalPlayerExp"));
    }

    [Fact]
    public void A_stack_reads_as_its_name()
    {
        Assert.Equal("", DataStoreValues.CurrentStack);

        DataStore.Set(DataPaths.CurrentStack, new PanelStackSystem { Name = "MainStack" });

        Assert.Equal("MainStack", DataStoreValues.CurrentStack);
    }
}
