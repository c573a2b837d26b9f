/*
 * Checks components that write a fixed value to a path of the static DataStore, either when told
 * to or when their object is switched on or off. The store is cleared around each test because it
 * outlives the host.
 */
using Trailvex.Client.Datastore;

namespace Trailvex.Client.Tests;

public sealed class SetPathTests : IDisposable
{
    private const string Path = "inventory.gearSortMode";

    private readonly TestHost game = new();
    private readonly SceneObject button = new("sort");

    public SetPathTests() => DataStore.Clear();

    public void Dispose()
    {
        game.Dispose();
        DataStore.Clear();
    }

    /// <summary>
    /// The edge cases do not throw: adding 1 to the largest int wraps to the smallest, -7 / 2 is
    /// cut towards zero to -3, division by zero gives 0, and the smallest int divided by -1 stays
    /// as it is. The undefined operation 8 acts like Set.
    /// </summary>
    [Theory]
    [InlineData(DataStoreNumericOp.Set, 7, 2, 2)]
    [InlineData(DataStoreNumericOp.Add, int.MaxValue, 1, int.MinValue)]
    [InlineData(DataStoreNumericOp.Subtract, 7, 2, 5)]
    [InlineData(DataStoreNumericOp.Multiply, 7, 2, 14)]
    [InlineData(DataStoreNumericOp.Divide, -7, 2, -3)]
    [InlineData(DataStoreNumericOp.Divide, 7, 0, 0)]
    [InlineData(DataStoreNumericOp.Divide, int.MinValue, -1, int.MinValue)]
    [InlineData((DataStoreNumericOp)8, 7, 2, 2)]
    public void A_numeric_operation_is_applied_to_the_stored_value(DataStoreNumericOp operation, int existing, int value, int result)
    {
        DataStore.Set(Path, existing);
        var write = button.AddComponent<SetPathInteger>();
        (write.Path, write.Operation, write.Value) = (Path, operation, value);

        write.SetDatastoreValue();

        Assert.Equal(result, DataStore.Get<int>(Path));
    }

    [Fact]
    public void A_text_is_written_when_an_object_comes_and_goes()
    {
        // The object is off while the component is set up, so that switching it on is the first
        // event the component sees.
        button.SetActive(false);
        var write = button.AddComponent<SetPathString>();
        (write.Path, write.Value, write.SetValueWhenObjectBecomesActive) = (Path, "by role", true);

        button.SetActive(true);
        // Switching on does not write at once but within the next frames, while switching off
        // below writes immediately.
        Assert.False(DataStore.Has(Path));
        game.Step(frames: 2);
        Assert.Equal("by role", DataStore.Get<string>(Path));

        (write.Value, write.SetValueWhenObjectBecomesInactive) = ("none", true);
        button.SetActive(false);
        Assert.Equal("none", DataStore.Get<string>(Path));
    }
}
