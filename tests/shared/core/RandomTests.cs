/*
 * Checks the random helpers by drawing from them and testing the range, the form or, where one
 * outcome is possible, the exact value. The helpers are static and take their generator from the
 * SharedScope that is entered, which the last test uses to replay a sequence. Elsewhere the seed
 * is not fixed, so the assertions must hold for any permitted draw.
 */
namespace OskelShared.Tests;

public class RandomTests
{
    private enum Coin { Heads, Tails }

    [Fact]
    public void Draws_stay_in_their_range()
    {
        for (var i = 0; i < 200; i++)
        {
            // For the whole numbers the upper bound is exclusive, so 0 to 10 gives at most 9.
            Assert.InRange(RandomUtils.NextUint(0, 10), 0u, 9u);
            Assert.InRange(RandomUtils.NextLong(-5, 5), -5, 4);
            Assert.InRange(RandomUtils.NextFloat(1, 2), 1, 2);
            Assert.InRange(RandomUtils.NextULong(), 0ul, 0x3FF0000000000000ul);
        }

        // Equal bounds are allowed and return that value, although the upper bound is exclusive
        // otherwise.
        Assert.Equal((3, 7u, 7L), (RandomUtils.NextInt(3, 3), RandomUtils.NextUint(7, 7), RandomUtils.NextLong(7, 7)));
        Assert.StartsWith("min cannot be greater than max.", Assert.Throws<ArgumentOutOfRangeException>(() => RandomUtils.NextUint(5, 4)).Message);
    }

    [Fact]
    public void An_excluded_value_is_never_drawn()
    {
        // Coin has two values, so excluding Heads leaves Tails as the one possible draw.
        Assert.All(Enumerable.Range(0, 50), _ => Assert.Equal(Coin.Tails, RandomUtils.NextEnum(Coin.Heads)));
        Assert.StartsWith(
            "No values can be picked at random due to provided excludes.",
            Assert.Throws<ArgumentException>(() => RandomUtils.NextEnum(Coin.Heads, Coin.Tails)).Message);
    }

    [Fact]
    public void Identities_have_the_forms_of_the_backend()
    {
        Assert.Equal(RandomStringUtils.RandomAlphanumeric(5, 42), RandomStringUtils.RandomAlphanumeric(5, 42));
        Assert.Matches("^[A-Z0-9]{16}$", RandomStringUtils.RandomPlayerId());
        // The 256 is counted after decoding; the Base64 text itself is longer.
        Assert.Equal(256, RandomStringUtils.RandomSessionTicket().DecodeBase64().Length);
        Assert.True(RandomStringUtils.RandomBlockchainAddress().IsValidWalletAddressValue());
        Assert.Matches(@"^[a-zA-Z]{5,9}[a-zA-Z0-9]{0,2}@[a-z.]+$", RandomStringUtils.RandomEmailAddress());
        Assert.Matches(@"^[a-zA-Z]{3,6}( [a-zA-Z]{3,6})?\d{0,2}$", RandomStringUtils.RandomDisplayName());
        Assert.Matches(@"^(\d{1,3}\.){3}\d{1,3}$", RandomStringUtils.RandomIpv4Address());
    }

    [Fact]
    public void A_nickname_has_a_word_of_each_kind()
    {
        var names = new NicknamesCollection
        {
            Collections =
            [
                new() { Name = "Noun", Elements = [new() { Key = "Fox" }] },
                new() { Name = "Adjective", Elements = [new() { Key = "Quick" }] },
            ],
        };
        // With one word of each kind the result is certain, so two separate draws can be compared
        // as one.
        Assert.Equal(("Fox", "Quick"), (names.Random().Noun, names.Random().Adjective));

        // Leaves out the adjectives. The message must name the kind that is missing.
        names.Collections = names.Collections[..1];
        Assert.Contains("\"Adjective\"", Assert.Throws<InvalidOperationException>(names.Random).Message);
    }

    [Fact]
    public void A_scope_with_its_own_generator_can_be_replayed()
    {
        using var content = new TestContent();
        Assert.Equal(Draw(), Draw());

        int[] Draw()
        {
            // Each call seeds a new generator with 7, so both draw the same numbers. The array is
            // filled before the scope ends on return; a lazy sequence would draw after it, from
            // another generator.
            using var scope = SharedScope.Enter(new SharedServices(content, new Random(7)));
            return [.. Enumerable.Range(0, 20).Select(_ => RandomUtils.NextInt())];
        }
    }
}
