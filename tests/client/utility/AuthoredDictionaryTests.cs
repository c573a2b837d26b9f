/*
 * Checks how SerializedDictionary maps to JSON, where it is stored as parallel key and value
 * lists.
 */
using Trailvex.Client.Utility;

namespace Trailvex.Client.Tests;

public class AuthoredDictionaryTests
{
    [Fact]
    public void A_dictionary_is_stored_as_two_lists()
    {
        // The repeated key (1, 2) takes its later value "mill", and (5, 6) has no value and is
        // dropped, which leaves two entries.
        var names = Assets.Read<Names>("""{ "keyData": [[1, 2], [3, 4], [1, 2], [5, 6]], "valueData": ["home", "weir", "mill"] }""");

        Assert.Equal(2, names.Count);
        Assert.Equal("mill", names[new(1, 2)]);

        names[new(7, 8)] = "kennel";
        Assert.Equal(names, Assets.Read<Names>(Assets.Write(names)));
    }

    private sealed class Names : SerializedDictionary<System.Numerics.Vector2, string>;
}
