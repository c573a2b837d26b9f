/*
 * Checks the validation of map content: what a map needs once it is enabled, and how treasure
 * options come by unique ids.
 */
namespace OskelShared.Tests;

public class MapContentTests
{
    [Fact]
    public void A_map_in_use_leads_on()
    {
        var map = new PathroverMap();
        Assert.Equal(TimeSpan.FromDays(7), map.TimeLimit);
        // A disabled map may have no next maps. Once enabled, an empty list and a null element are
        // refused, with different messages.
        Assert.True(map.ValidateNextMapsWhenEnabled([], out _));

        map.Enabled = true;
        Assert.False(map.ValidateNextMapsWhenEnabled([], out var none));
        Assert.False(map.ValidateNextMapsWhenEnabled([null], out var missing));
        Assert.Equal(("At least 1 or more pathrover maps must be specified as the NextMaps.", "NextMaps cannot contain null elements."), (none, missing));
    }

    [Fact]
    public void Treasure_options_get_ids_of_their_own()
    {
        var treasure = new MapNode_Platform_Treasure();
        var kept = Guid.NewGuid().ToString();
        // The slice below is a new list holding the same option objects, so ids changed through it
        // show up here too.
        List<MapNode_Platform_Treasure.TreasureRewardOption> options = [new() { RewardId = "abc" }, new() { RewardId = kept }, new() { RewardId = kept }];

        Assert.False(treasure.ValidateRewardChoices(options[..2], out _));
        Assert.True(treasure.ValidateRewardChoices(options, out _));

        // Validation writes to the options. The first holder of a valid id keeps it, while "abc",
        // which is no GUID, and the repeated id are replaced.
        Assert.Equal(kept, options[1].RewardId);
        Assert.Equal(3, options.Select(option => Guid.Parse(option.RewardId)).Distinct().Count());
    }
}
