/*
 * Pins down small text, time and type-name helpers by example, with edge cases such as null, blank
 * text, a non-ASCII capital and an attempt past the maximum.
 */
namespace OskelShared.Tests;

public class TextAndTimeTests
{
    /// <summary>
    /// A single line feed after the six letters still passes, so callers that need the bare code
    /// must not rely on this check to exclude it.
    /// </summary>
    [Theory]
    [InlineData("ABCDEF", true)]
    [InlineData("ABCDEF\n", true)]
    [InlineData("ABCDEO", false)]
    [InlineData("abcdef", false)]
    [InlineData("ABCDE", false)]
    [InlineData(null, false)]
    public void A_party_code_has_six_capitals_without_O(string? code, bool isValid) => Assert.Equal(isValid, code.IsValidPartyCodeValue());

    [Fact]
    public void Texts_are_trimmed_capitalized_and_encoded()
    {
        Assert.Null("   ".TrimToNull());
        Assert.Equal(("Évora", "5k"), ("évora".Capitalize(), "5k".Capitalize()));
        Assert.Equal("a/", "a//".RemoveSuffixIfExists('/'));
        Assert.Equal("höher", "höher".EncodeBase64().DecodeBase64());
    }

    /// <summary>
    /// The curve is a quarter sine from minimum to maximum: attempt 1 of 5 is 18 degrees, and 100 ·
    /// sin(18°) is 30.9 seconds. Attempt 6 stays at the maximum instead of falling again.
    /// </summary>
    [Theory]
    [InlineData(0, 0)]
    [InlineData(1, 30.9)]
    [InlineData(5, 100)]
    [InlineData(6, 100)]
    public void A_backoff_rises_like_a_sine(int attempt, double seconds) =>
        Assert.Equal(seconds, TimeSpanExtensions.SinusoidalBackoff(TimeSpan.Zero, TimeSpan.FromSeconds(100), attempt, 5).TotalSeconds, 1);

    [Theory]
    [InlineData(typeof(int?), "int?")]
    [InlineData(typeof(TimeSpan?), "TimeSpan?")]
    [InlineData(typeof(Dictionary<string, List<int>>), "Dictionary<string, List<int>>")]
    [InlineData(null, "null")]
    public void Types_have_readable_names(Type? type, string name) => Assert.Equal(name, type.GetFriendlyName());

    [Theory]
    [InlineData(typeof(Task<int>), typeof(int))]
    [InlineData(typeof(ValueTask), typeof(void))]
    [InlineData(typeof(Dictionary<int, int>), typeof(Dictionary<int, int>))]
    public void Awaited_types_are_known(Type type, Type result) => Assert.Equal(result, type.GetRawTypeOrAwaitedResultType());
}
