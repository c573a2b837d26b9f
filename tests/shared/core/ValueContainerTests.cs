/*
 * Checks a container that stores values by id in four typed maps: booleans, integers, decimals and
 * strings. Typed values are translated to one of these on writing and back on reading, and reading
 * under another kind can move the stored entry. Some tests fill a map directly to start from a
 * form that WriteValue would not have chosen.
 */
namespace OskelShared.Tests;

public class ValueContainerTests
{
    private readonly SerializableValueContainer container = new();

    [Fact]
    public void An_id_is_in_one_map_only()
    {
        container.WriteValue("a", new StringValue("five"));
        // Writing the integer also removes the string stored under the same id; otherwise Count
        // would be 2 and a read could find either.
        container.WriteValue("a", new IntValue(5));
        Assert.Equal("""{"BooleanValues":{},"IntegerValues":{"a":5},"DecimalValues":{},"StringValues":{},"Count":1}""", container.ToString());

        // Writing the null value erases the entry rather than storing a null.
        container.WriteValue("a", NullValue.Instance);
        Assert.Equal(0, container.Count);
    }

    [Fact]
    public void Reading_a_number_as_another_kind_moves_it()
    {
        container.IntegerValues["whole"] = 3;
        // This read changes the container: the 3 leaves the integer map and is kept as 3.0 in the
        // decimal map.
        Assert.Equal(3f, container.GetOrDefaultValue("whole", new FloatValue(0)).Value);
        Assert.Equal((0, 3d), (container.IntegerValues.Count, container.DecimalValues["whole"]));

        container.DecimalValues["part"] = -2.75;
        // Conversion cuts towards zero, so -2.75 becomes -2 and not -3, and the fraction is lost
        // from the container too.
        Assert.Equal(-2, container.GetOrDefaultValue("part", new IntValue(0)).Value);
        Assert.Equal(-2, container.IntegerValues["part"]);

        // The value 2^32 has 32 zero low bits, so narrowing it to an int gives 0. The result is
        // not the fallback 9, as the entry does exist.
        container.IntegerValues["large"] = 1L << 32;
        Assert.Equal(0, container.GetOrDefaultValue("large", new IntValue(9)).Value);
    }

    [Fact]
    public void Times_are_kept_in_seconds()
    {
        container.WriteValue("span", new TimeSpanValue(TimeSpan.FromSeconds(1.5)));
        // Dates are stored as whole Unix seconds, so 1.9 is cut to 1, while a time span keeps its
        // fraction as a decimal.
        container.WriteValue("date", new DateTimeUtcValue(DateTimeOffset.UnixEpoch.AddSeconds(1.9)));
        // Reading rounds to whole milliseconds: 0.0006 seconds are 0.6 ms, which becomes 1 ms.
        container.DecimalValues["short"] = 0.0006;

        Assert.Equal((1.5, 1L), (container.DecimalValues["span"], container.IntegerValues["date"]));
        Assert.Equal(TimeSpan.FromSeconds(1.5), container.GetOrDefaultValue("span", new TimeSpanValue()).Value);
        Assert.Equal(TimeSpan.FromMilliseconds(1), container.GetOrDefaultValue("short", new TimeSpanValue()).Value);
        Assert.Equal(DateTimeOffset.UnixEpoch.AddSeconds(1), container.GetOrDefaultValue("date", new DateTimeUtcValue()).Value);
    }

    [Fact]
    public void Content_is_kept_by_its_id()
    {
        using var content = new TestContent();
        var gear = content.Add(new Gear { Id = "g1" });
        container.WriteValue("gear", new GearValue(gear));
        Assert.Equal("GameData;g1", container.StringValues["gear"]);
        Assert.Same(gear, container.GetOrDefaultValue("gear", new GearValue()).TheValue);

        // The prefix without an id finds no content, so the read reports false and hands back the
        // caller's own fallback instance.
        container.StringValues["gear"] = "GameData;";
        var fallback = new GearValue();
        Assert.False(container.TryGetValue("gear", fallback, out var value));
        Assert.Same(fallback, value);
    }

    [Fact]
    public void Values_without_a_translator_are_refused_unless_the_caller_brings_one()
    {
        var tag = new GameDataTagValue(new GameDataTag { Id = "t" });
        Assert.Equal("Value of tyoe GameDataTagValue is not supported.", Assert.Throws<NotSupportedException>(() => container.WriteValue("a", tag)).Message);
        // The translator passed in serves this call, so the value can be stored although the
        // container has none for its type.
        container.WriteValue("a", tag, new GameDataTranslator<GameDataTag, GameDataTagValue>(found => new(found), value => value.TheValue));
        Assert.Equal("GameData;t", container.StringValues["a"]);
    }

    [Fact]
    public void A_map_of_anything_is_sorted_by_kind()
    {
        // Integers of any width become long; ulong.MaxValue keeps its bits and turns into -1. Null
        // is dropped, which leaves seven of the eight entries, and an unsupported type is stored
        // as its text.
        var filled = SerializableValueContainer.FromDetailMap(new Dictionary<string, object?>
        {
            ["byte"] = (byte)200,
            ["sbyte"] = (sbyte)-1,
            ["ulong"] = ulong.MaxValue,
            ["float"] = 0.5f,
            ["bool"] = true,
            ["text"] = "x",
            ["none"] = null,
            ["other"] = new Version(1, 2),
        });
        Assert.Equal(
            new Dictionary<string, object?>
            {
                ["byte"] = 200L,
                ["sbyte"] = -1L,
                ["ulong"] = -1L,
                ["float"] = 0.5,
                ["bool"] = true,
                ["text"] = "x",
                ["other"] = "1.2",
            },
            filled.ToDetailMap());

        // The clone must own its maps, or erasing from it would also shrink the source.
        var copy = filled.Clone();
        copy.EraseValue("text");
        Assert.Equal((7, 6), (filled.Count, copy.Count));
    }
}
