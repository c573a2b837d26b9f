/*
 * Checks how a reward is computed, and who may grant it. A reward resolves its asset and quantity
 * in one context and makes a record for a receiver; only a receiver that also grants rewards, here
 * a stub over Grants, then carries it out. The tests use PersistentPlayer for the client side and
 * the battle's Player for the way through a match. What can't be resolved gives null, not a record
 * of zero.
 */
namespace OskelShared.Tests;

public class RewardTests : BattleTest
{
    private static readonly Item sparks = new() { Id = "sparks" };
    private static readonly Item pulse = new() { Id = "pulse" };
    private static readonly Gear cleats = new() { Id = "cleats", SparksItem = sparks };
    private static readonly VirtualCurrency coins = new() { Id = "coins", CurrencyCode = "CN" };

    /// <summary>The context of a service-side player, which grants rewards.</summary>
    public interface IGrantedPlayer : IEternalPlayerContext, IGrantsRewards;

    /// <summary>
    /// Implements neither interface; Stub.Of wraps it as an IGrantedPlayer. The compiler therefore
    /// doesn't tie its members to the interfaces, and a change there must be carried over by hand.
    /// </summary>
    private sealed class Grants
    {
        public List<string> Granted = [];

        public string TitlePlayerId => "ada";
        public FrameTask<ItemRunReward> RewardItem(BaseItem item, int quantity, string matchId) => Grant<ItemRunReward>(item.Id, quantity, matchId);
        public FrameTask<CurrencyRunReward> RewardCurrency(VirtualCurrency currency, int quantity, string matchId) =>
            Grant<CurrencyRunReward>(currency.CurrencyCode, quantity, matchId);
        public FrameTask<PlayerExpRunReward> RewardPlayerExp(int quantity, string matchId) => Grant<PlayerExpRunReward>("exp", quantity, matchId);

        private FrameTask<T> Grant<T>(string? what, int quantity, string matchId) where T : RunReward, new()
        {
            // An empty match id leaves a trailing space, which the expected text "2 pulse " relies
            // on.
            Granted.Add($"{quantity} {what} {matchId}");
            return FrameTask<T>.FromResult(new() { Quantity = quantity });
        }
    }

    /// <summary>
    /// Rows hold the reward, a fragment of its JSON record and the text of the grant. Experience
    /// for gear is granted as its SparksItem, so 3 for the cleats reads "3 sparks", and 10 times 3
    /// gives "30 exp".
    /// </summary>
    public static TheoryData<BaseReward, string, string> Rewards => new()
    {
        { new ItemReward { Item = new ItemValue(pulse), Quantity = Int(2) }, """ "ItemId":"pulse","ModifiedItemInstanceIds":null """, "2 pulse" },
        { new VirtualCurrencyReward { Currency = new VirtualCurrencyValue(coins), Quantity = Int(10) }, """ "CurrencyCode":"CN" """, "10 CN" },
        { new GearExpReward { Gear = new ItemValue(cleats), Quantity = Int(3) }, """ "GearId":"cleats","GearLevel":0,"GearExp":0 """, "3 sparks" },
        { new PlayerExpReward { Quantity = new MathValue(Int(10), ValueOperation.Multiply, Int(3)) }, """ "PlayerExp":0 """, "30 exp" },
    };

    [Theory, MemberData(nameof(Rewards))]
    public async Task Only_the_service_grants_a_computed_reward(BaseReward reward, string record, string granted)
    {
        var client = new PersistentPlayer();
        var due = reward.CreateRunRewardDetail(client.Context, client.Context)!;
        Assert.Equal("ada", due.TitlePlayerId);
        // The fragments are padded with spaces because a raw string can't begin or end with a
        // quote next to its delimiter.
        Assert.Contains(record.Trim(), BaseJsonObject.ToJson(due));
        // The client can compute the reward but not grant it: both overloads return null and the
        // inventory stays empty.
        Assert.Null(await reward.ApplyReward(client.Context));
        Assert.Null(await reward.ApplyReward(client.EventTask));
        Assert.Empty(client.Inventory.Items);

        var grants = new Grants();
        var service = Stub.Of<IGrantedPlayer>(grants);
        Assert.Equal(due.Quantity, (await reward.ApplyReward(service))!.Quantity);
        // The overload for a battle character grants through this context, so it has to be set
        // first. That call carries the match id, the one before it none.
        Player.EternalPlayerContext = service;
        reward.ApplyReward(Player);
        Assert.Equal([$"{granted} ", $"{granted} match"], grants.Granted);
    }

    [Fact]
    public async Task What_a_reward_consists_of_is_known_without_a_player_to_receive_it()
    {
        var context = new PersistentPlayer().Context;
        var gear = new ItemReward { Item = new GearValue(cleats), Quantity = Int(2) };

        Assert.Equal(coins, new VirtualCurrencyReward { Currency = new VirtualCurrencyValue(coins) }.ResolveCurrency(Player));
        Assert.Equal(cleats, new GearExpReward { Gear = new ItemValue(cleats) }.ResolveGear(Player));
        // The direct lookup finds no item for a GearValue in this context; the asynchronous one
        // returns the gear.
        Assert.Null(gear.ResolveItem(context));
        Assert.Equal(cleats, await gear.ResolveItemAsync(context));
        // Without a receiver the whole result is empty, although the item could be resolved.
        Assert.Equal((false, 0, null), await gear.TryResolveItemAndQuantityAsync(context, null));
        Assert.Equal((true, 2, cleats), await gear.TryResolveItemAndQuantityAsync(context, context));
        // A negative quantity is a failure, yet the computed number is still handed back.
        Assert.Equal((false, -1), await new PlayerExpReward { Quantity = Int(-1) }.TryResolveQuantityAsync(context, context));
    }

    /// <summary>
    /// Besides missing assets, these are values of the wrong kind: an item that isn't gear, a
    /// currency code instead of a currency, and the text "2", which is not converted to a number. A
    /// quantity of zero counts as nothing too.
    /// </summary>
    public static TheoryData<BaseReward> Nothing => new()
    {
        new ItemReward(),
        new GearExpReward(),
        new GearExpReward { Gear = null },
        new GearExpReward { Gear = new ItemValue(pulse) },
        new VirtualCurrencyReward { Currency = new StringValue("CN") },
        new PlayerExpReward { Quantity = Int(0) },
        new ItemReward { Item = new ItemValue(pulse), Quantity = new StringValue("2") },
    };

    [Theory, MemberData(nameof(Nothing))]
    public async Task A_reward_without_an_asset_grants_nothing(BaseReward reward)
    {
        var player = new PersistentPlayer().Context;
        Assert.Null(reward.CreateRunRewardDetail(player, player));
        Assert.Null(await reward.CreateRunRewardDetailAsync(player, player));
    }

    [Fact]
    public async Task Gear_is_an_item_only_outside_a_battle()
    {
        var player = new PersistentPlayer().Context;
        // Both calls get the same reward and contexts, so only the synchronous or asynchronous
        // path makes the difference.
        var reward = new ItemReward { Item = new GearValue(cleats) };
        Assert.Null(reward.CreateRunRewardDetail(player, player));
        Assert.Equal("cleats", ((ItemRunReward)(await reward.CreateRunRewardDetailAsync(player, player))!).ItemId);
    }

    [Fact]
    public void A_bot_has_nobody_to_receive_a_reward() => Assert.Null(new PlayerExpReward().CreateRunRewardDetail(Player, Player.EternalPlayerContext));

    [Fact]
    public void In_a_battle_the_amount_is_read_for_the_character()
    {
        // The first argument is where the amount is read, the second who receives it: 42 comes
        // from the battle character, not from the persistent player.
        Player.Health = 42;
        Player.EternalPlayerContext = new PersistentPlayer().Context;
        Assert.Equal(
            42,
            new PlayerExpReward { Quantity = new ThisCharactersHealthValue() }.CreateRunRewardDetail(Player, Player.EternalPlayerContext)!.Quantity);
        // A value that can't be read for a character throws here, unlike a missing asset, which
        // quietly gives null.
        Assert.Throws<InvalidCastException>(() => new PlayerExpReward { Quantity = new CurrentGameEventScore() }.ApplyReward(Player));
    }
}
