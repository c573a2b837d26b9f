/*
 * Checks the typed accessors of DataStoreValues, which work on the static DataStore, so the store
 * is cleared before and after each test to keep values from leaking into the next.
 */
using Trailvex.Client.Datastore;
using Trailvex.Client.Player;
using Trailvex.Client.UI;

namespace Trailvex.Client.Tests;

public sealed class DataStoreValueTests : IDisposable
{
    public DataStoreValueTests() => DataStore.Clear();

    public void Dispose() => DataStore.Clear();

    [Fact]
    public void The_experience_last_shown_is_the_player_s_own_until_it_is_written()
    {
        using var game = new TestGame(new PlayerController());
        // While nothing is written the getter answers -1, not the int default of 0.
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

        // The path holds the stack object itself; the accessor turns it into its name, or into an
        // empty text while there is none.
        DataStore.Set(DataPaths.CurrentStack, new PanelStackSystem { Name = "MainStack" });

        Assert.Equal("MainStack", DataStoreValues.CurrentStack);
    }
}
