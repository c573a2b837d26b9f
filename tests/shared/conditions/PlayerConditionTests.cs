/*
 * Checks what conditions answer about a persistent player: account, tags, map node, gear, level,
 * owned items and quest lines. xUnit creates a new instance for each test, so every test starts
 * with a fresh player and then changes it step by step, which makes the order of the assertions
 * matter. Checks through Test compare the synchronous and asynchronous answers, while direct calls
 * of TestIn cover only the synchronous one, as do all checks made after Offline is set.
 */
namespace OskelShared.Tests;

public class PlayerConditionTests
{
    private readonly PersistentPlayer player = new();

    /// <summary>Tests the condition synchronously and asynchronously, and asserts that both agree.</summary>
    private static async Task<bool> Test<C>(ICondition condition, C context)
    {
        // C is inferred from the argument's static type. A caller therefore writes the interface
        // out, as in Test<IEternalGameEventContext>, when the condition has to be asked about
        // exactly that context type.
        var now = condition.TestIn(context, -1);
        Assert.Equal(now, await condition.TestInAsync(context, -1));
        return now;
    }

    [Fact]
    public async Task An_account_is_registered_verified_and_linked()
    {
        var linked = new IsExternalWalletLinkedToAccountCondition();
        Assert.False(await Test(linked, player.Context));
        player.PlayerVerified = true;
        player.Wallet = "";
        Assert.True(await Test(linked, player.QuestTask));
        Assert.True(await Test<IMapBarricadeNodeContext>(new IsPlayerAccountVerifiedCondition(), player.Barricade));
        Assert.False(await Test<IEternalGameEventContext>(new IsPlayerAccountRegisteredCondition(), player.Event));

        // The account stays verified, so this shows that a linked account also answers false while
        // the player is offline.
        player.Offline = true;
        Assert.False(linked.TestIn(player.Context, -1));
    }

    [Fact]
    public async Task Content_is_tagged_also_through_its_tags()
    {
        GameDataTag Tag(string name) => GameContent.Store.Get<GameDataTag>($"tags/{name}");

        // The value is the tag BigRaider, which matches Raider only through the tags it carries
        // itself. With Raider and SmallRaider both listed the answer is false, because one match
        // out of two is not enough. A value that is no tag, such as a number, gives false instead
        // of an error.
        var cairn = new GameDataTagValue(Tag("BigRaider"));
        Assert.True(await Test(new IsGameDataTagged { tags = [Tag("Raider")], Value = cairn }, player.Context));
        Assert.False(await Test(new IsGameDataTagged { tags = [Tag("Raider"), Tag("SmallRaider")], Value = cairn }, player.Context));
        Assert.False(await Test(new IsGameDataTagged { tags = [Tag("Raider")], Value = new IntValue(1) }, player.Context));
    }

    [Fact]
    public void The_player_stands_on_one_node()
    {
        var here = new IsPlayerLocatedOnThisMapNodeCondition();
        Assert.True(here.TestIn<IMapBarricadeNodeContext>(player.Barricade, -1));
        var elsewhere = new MapBarricadeObstaclePlatformNodeDetail { ElementId = "barricade" };
        Assert.False(here.TestIn<IMapBarricadeNodeContext>(elsewhere, -1));
        // Being on the same map is not enough: the node must be the one where the player stands.
        elsewhere.MapDetail = player.Map;
        Assert.False(here.TestIn<IMapBarricadeNodeContext>(elsewhere, -1));
    }

    [Fact]
    public async Task Gear_tops_out_one_level_above_its_table()
    {
        var maxed = new IsAllPlayerGearAtMaxLevel();
        Assert.True(await Test(maxed, player.Context));

        // Two table rows allow three levels, since level 1 needs no row. Level 3 is thus the
        // maximum and level 2 falls short. The check before this one shows that a player without
        // gear passes.
        var cleats = new Gear { Id = "cleats", GearLevels = [new(), new()] };
        player.Give(cleats, level: 3);
        Assert.True(await Test(maxed, player.Context));
        player.Give(cleats, level: 2);
        Assert.False(await Test<IEternalGameEventContext>(maxed, player.Event));

        player.Offline = true;
        Assert.False(maxed.TestIn(player.Context, -1));
    }

    [Fact]
    public async Task All_gear_is_unlocked_when_none_but_default_gear_is_missing()
    {
        var kite = new Gear { Id = "kite" };
        // The player never receives the default cleats, so only the kite can turn the answer from
        // false to true. The registered content lasts until the end of the test.
        using var content = new TestContent(new Gear { Id = "cleats", IsDefault = true }, kite);
        var unlocked = new IsAllGearUnlockedByPlayer();
        Assert.False(await Test(unlocked, player.Context));
        player.Give(kite);
        Assert.True(await Test(unlocked, player.Context));
    }

    [Fact]
    public async Task The_highest_level_is_one_above_the_table()
    {
        var maxed = new PlayerLevelIsMaxedOutCondition();
        using var content = new TestContent(new PlayerLevelUpConfig { Id = "old", LevelingEntries = [new()] });
        Assert.False(await Test(maxed, player.Context));

        // Six entries put the highest level at 7, so the fresh player passes and level 6 later
        // fails. The config above, which doesn't set Enabled, gave false.
        content.Add(new PlayerLevelUpConfig { Enabled = true, LevelingEntries = [.. Enumerable.Repeat(new PlayerLevelUpEntry(), 6)] });
        Assert.True(await Test(maxed, player.Context));
        // A character is judged by the persistent player behind it; a bot without one is never
        // maxed out.
        Assert.True(maxed.TestIn<ICharacterContext>(new TestPlayer("ada") { EternalPlayerContext = player.Context }, -1));
        Assert.False(maxed.TestIn<ICharacterContext>(new TestPlayer("bot"), -1));
        player.PlayerLevel = 6;
        Assert.False(await Test(maxed, player.QuestTask));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public async Task Content_decides_the_result_when_item_ownership_is_unknown(bool fallback)
    {
        var pulse = new Item { Id = "pulse" };
        var token = new Gear { Id = "token", IsNft = true };
        PlayerOwnsItemCondition Owns(BaseItem item) => new() { Item = item, ConditionShouldPassIfFailureToCheckIfPlayerOwnsItem = fallback };

        // Ownership of an ordinary item is known, so the answer is the same for both values of
        // fallback.
        Assert.False(await Test(Owns(pulse), player.Context));
        player.Give(pulse);
        Assert.True(await Test(Owns(pulse), player.Context));
        player.Give(token);
        Assert.Equal(fallback, await Test(Owns(token), player.Context));

        // The player still has the pulse, but offline this can't be confirmed, so fallback decides
        // here too.
        player.Offline = true;
        Assert.Equal(fallback, Owns(pulse).TestIn(player.Context, -1));
    }

    [Fact]
    public void Quest_lines_are_finished_when_no_quest_is_left()
    {
        var (first, second) = (new QuestLine { Id = "1" }, new QuestLine { Id = "2" });
        var finished = new QuestLineCompletedCondition { CompletedQuestLines = [first, second] };
        player.QuestLines.AddRange([Line(first), Line(second, Stub.Of<IEternalQuestContext>(new { }))]);
        Assert.False(finished.TestIn(player.Context, -1));

        // The override replaces the player's own lines only until it is disposed; the same check
        // then fails again, because the second line still has a quest.
        using (QuestLineCompletedCondition.OverrideCurrentQuestLinesList([Line(first), Line(second)]))
            Assert.True(finished.TestIn(player.Context, -1));
        Assert.False(finished.TestIn(player.Context, -1));

        player.Offline = true;
        Assert.False(new QuestLineCompletedCondition { CompletedQuestLines = [first] }.TestIn(player.Context, -1));

        // A null CurrentQuest stands for a line with no quest left, which is what counts as
        // finished.
        static IEternalQuestLineContext Line(QuestLine line, IEternalQuestContext? current = null) =>
            Stub.Of<IEternalQuestLineContext>(new { TheQuestLine = line, CurrentQuest = current });
    }
}
