/*
 * Checks values that produce text: filled templates, shortened large numbers and formatted
 * timestamps. TextOf evaluates a value and reads its text, and fails with an exception if the
 * result has none. The two validation tests cover the editing side, where a template's entries are
 * brought in line with it and a date pattern is tried out.
 */
namespace OskelShared.Tests;

public class TextValueTests
{
    private static readonly SkillContext anywhere = new();

    private static InterpolatedStringValue Template(string template, params (string Name, IValue? Value)[] replacements) => new()
    {
        Template = template,
        Replacements = [.. replacements.Select(entry => new InterpolationEntry { Name = entry.Name, Value = entry.Value })],
    };

    private static string? TextOf(IValue value) => ((ITextValue)value.ProvideIn(anywhere)!).AsString();

    [Fact]
    public void A_template_is_filled_entry_by_entry()
    {
        Assert.Equal("Run 5.5 km, 5.5 again", TextOf(Template("Run {km} km, {km} again", ("{km}", new FloatValue(5.5f)))));
        // Entries are applied in order to the text so far, so the first one's result "{b}" is
        // filled by the second.
        Assert.Equal("x", TextOf(Template("{a}", ("{a}", new StringValue("{b}")), ("{b}", new StringValue("x")))));
        // A value without text is written as "null", and a placeholder without an entry stays as
        // it is.
        Assert.Equal("null and {more}", TextOf(Template("{sky} and {more}", ("{sky}", new ColorValue()))));
        Assert.Throws<NullReferenceException>(() => TextOf(Template("{a}", ("{a}", null))));
    }

    [Fact]
    public void The_entries_follow_the_template()
    {
        var value = Template("{km} in {time}, {km} { not this }", ("{time}", new IntValue(5)), ("{old}", new IntValue(1)));
        Assert.True(value.ValidateTemplateReplacements());
        // The unused "{old}" is dropped, "{time}" keeps its value, and "{km}" gets one entry for
        // each occurrence. Braces with spaces inside are no placeholder.
        Assert.Equal(["{time}", "{km}", "{km}"], value.Replacements.Select(entry => entry.Name));
        Assert.NotNull(value.Replacements[0].Value);
    }

    /// <summary>
    /// Digits are cut, not rounded: 999999 gives 999K instead of 1M. T is the largest unit, so
    /// long.MinValue keeps three digits and is padded with zeros.
    /// </summary>
    [Theory]
    [InlineData(0, "0")]
    [InlineData(999, "999")]
    [InlineData(-999, "-999")]
    [InlineData(1000, "1K")]
    [InlineData(-1234, "-1.23K")]
    [InlineData(12345, "12.3K")]
    [InlineData(999999, "999K")]
    [InlineData(1_500_000, "1.5M")]
    [InlineData(int.MaxValue, "2.14B")]
    [InlineData(1_000_000_000_000, "1T")]
    [InlineData(long.MinValue, "-9220000T")]
    public void Large_numbers_are_cut_to_three_digits(long number, string text) =>
        Assert.Equal(text, TryFormatAsVeryLargeIntegerValue.TryFormatAsVeryLargeNumber(number));

    [Fact]
    public void A_large_number_may_come_from_any_value()
    {
        Assert.Equal("1.5K", TextOf(new TryFormatAsVeryLargeIntegerValue { NumberValueToFormat = new FloatValue(1500.9f) }));
        Assert.Same(NullValue.Instance, new TryFormatAsVeryLargeIntegerValue { NumberValueToFormat = new StringValue("many") }.ProvideIn(anywhere));
    }

    [Fact]
    public async Task Timestamps_are_written_in_utc()
    {
        // Numbers are taken as Unix seconds; 86400 is exactly one day after the epoch.
        Assert.Equal("1970-01-02", await Format("yyyy-MM-dd", new IntValue(86400)));
        Assert.Equal("March 5, 2024 02:07", await Format("MMMM d, yyyy hh:mm", new DateTimeUtcValue(DateTimeOffset.Parse("2024-03-05T14:07:09Z"))));
        Assert.Null(await Format("", null));
        // A lone "%" is not a valid .NET date format, and it must lead to no text instead of a
        // FormatException.
        Assert.Null(await Format("%", new IntValue(0)));

        static async Task<string?> Format(string format, IValue? value) =>
            (await new FormatTimestampAsStringValue(format, value).ProvideInAsync<IEternalPlayerContext>(null!) as StringValue)?.Value;
    }

    [Fact]
    public void The_editor_tries_a_date_pattern()
    {
        using var host = new TestHost { UtcNow = DateTimeOffset.Parse("2024-03-05T14:07:09Z") };
        var value = new FormatTimestampAsStringValue();
        string? message = null;
        var kind = MessageKind.None;
        Assert.True(value.ValidateDateTimeFormatString("MMM d", ref message, ref kind));
        // The example is made from the host's clock, so the fixed date gives "Mar 5".
        Assert.Equal("Mar 5", value.FormattedOutputExample);
        Assert.False(value.ValidateDateTimeFormatString("%", ref message, ref kind));
        Assert.Equal(MessageKind.Error, kind);
    }
}
