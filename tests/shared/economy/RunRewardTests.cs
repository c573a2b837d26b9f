/*
 * Checks the run reward records: merging the lists of each kind into one timeline, adding one
 * response to another, JSON type names, content lookup and request validation.
 * GetRunRewardsResponse keeps a list per kind, and its Rewards property splits on writing and
 * merges by Timestamp on reading.
 */
using System.ComponentModel.DataAnnotations;

namespace OskelShared.Tests;

public class RunRewardTests
{
    private static readonly DateTimeOffset noon = new(2024, 3, 5, 12, 0, 0, TimeSpan.Zero);

    [Fact]
    public void Rewards_are_shown_in_the_order_of_time()
    {
        var coins = new CurrencyRunReward { Timestamp = noon };
        // Three milliseconds are enough to decide the order, so timestamps may not be rounded to
        // seconds when sorting.
        var item = new ItemRunReward { Timestamp = noon.AddMilliseconds(3) };
        var sparks = new GearExpRunReward { Timestamp = noon.AddDays(30) };
        var response = new GetRunRewardsResponse { Rewards = [sparks, item, coins] };
        Assert.Equal([coins, item, sparks], response.Rewards!);
        // Assigning Rewards leaves an empty list for a kind that is absent, while assigning null
        // clears the lists to null; Rewards itself still reads as empty then.
        Assert.Empty(response.PlayerExpRewards!);

        response.Rewards = null;
        Assert.Null(response.CurrencyRewards);
        Assert.Empty(response.Rewards!);
        Assert.Equal(0, response.RewardsCount);
    }

    [Fact]
    public void Rewards_are_taken_over_list_by_list()
    {
        var coins = new CurrencyRunReward();
        var more = new GetRunRewardsResponse { CurrencyRewards = [coins] };
        var response = new GetRunRewardsResponse();
        response.AddRewards(null);
        response.AddRewards(more);
        response.AddRewards(more);
        Assert.Equal([coins, coins], response.CurrencyRewards!);
        Assert.Null(response.ItemRewards);
        // Shows that the source's list was copied. Had the first call adopted it, the second would
        // have appended the list to itself and left two entries here.
        Assert.Single(more.CurrencyRewards);
    }

    [Fact]
    public void Each_kind_has_its_name_on_the_wire()
    {
        Assert.Contains("\"TypeName\":\"Gear\"", new GearExpRunReward().ToString());
        // The type name follows from the class, so a different name in the JSON is ignored on
        // reading.
        Assert.Equal("Item", BaseJsonObject.FromJson<ItemRunReward>("""{ "TypeName": "Gear" }""")!.TypeName);
        Assert.Equal("Coins", BaseJsonObject.FromJson<CurrencyRunReward>("""{ "TypeName": "Coins" }""")!.TypeName);
        Assert.Equal("a", BaseJsonObject.FromJson<PlayerExpRunReward>("""{ "id": "a" }""")!.Id);
    }

    [Fact]
    public void Content_is_found_by_id_or_code()
    {
        var (pulse, coins) = (new Item { Id = "pulse" }, new VirtualCurrency { Id = "coins", CurrencyCode = "CN" });
        using var content = new TestContent(pulse, coins);
        Assert.Same(coins, new CurrencyRunReward { CurrencyCode = "CN" }.Currency);

        var reward = new ItemRunReward { Item = pulse };
        // Clearing the item keeps ItemId, so the next read finds the item in the registered
        // content again.
        reward.Item = null;
        Assert.Equal("pulse", reward.ItemId);
        Assert.Same(pulse, reward.Item);
    }

    [Theory]
    [InlineData("7a11000d-0000-4000-8000-000000000001", true)]
    [InlineData("match", false)]
    [InlineData("", false)]
    [InlineData(null, false)]
    public void A_match_id_is_a_guid(string? matchId, bool valid)
    {
        var request = new GetRunRewardsRequest { MatchId = matchId };
        var results = new List<ValidationResult>();
        // Without validateAllProperties the validator would check nothing but Required attributes,
        // and a malformed id could pass.
        Assert.Equal(valid, Validator.TryValidateObject(request, new(request), results, validateAllProperties: true));
        Assert.All(results, result => Assert.EndsWith("Invalid match id.", result.ErrorMessage));
    }
}
