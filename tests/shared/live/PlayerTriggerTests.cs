/*
 * Fires triggers that give and take items, count quest progress, add statistics and change an
 * obstacle's health, then reads the outcome from whatever they acted on. The persistent player
 * supplies real contexts with an inventory and a barricade. Where a context would report
 * elsewhere, a stub is laid over a small log class, and the test inspects that log. Battle members
 * such as the team and enemies come from the base class.
 */
using HealthChangeType = OskelShared.Package.Rules.UpdateObstacleHealthTrigger.HealthChangeType;

namespace OskelShared.Tests;

public class PlayerTriggerTests : BattleTest
{
    private readonly PersistentPlayer player = new();
    private readonly Item spark = new() { Id = "spark", Stackable = true, ConsumableUsageCount = 1 };

    /// <summary>
    /// The trigger fires once directly and once as a task, so a quantity of 3 must leave 6 items. A
    /// negative quantity grants nothing and takes nothing away: -2 counts as 0.
    /// </summary>
    [Theory, InlineData(3, 3), InlineData(0, 0), InlineData(-2, 0)]
    public async Task Items_are_granted_to_the_player_of_the_context(int quantity, int owned)
    {
        var grant = new GrantItemToPlayerTrigger { ItemType = new ItemValue(spark), Quantity = Int(quantity) };

        grant.FireIn<IEternalGameEventContext>(player.Event);
        await grant.FireInAsync<IEternalGameEventTaskContext>(player.EventTask);

        Assert.Equal(2 * owned, player.Inventory.GetItemInstances(spark).Sum(instance => instance.Quantity));
    }

    [Fact]
    public void Something_that_is_no_item_is_not_granted()
    {
        // Here the item type is a number. The next line has a proper item but text for its
        // quantity, and either mistake must leave the inventory empty.
        new GrantItemToPlayerTrigger { ItemType = Int(3), Quantity = new ObjectiveTimeRemaining() }.FireIn(player.Context);
        new GrantItemToPlayerTrigger { ItemType = new ItemValue(spark), Quantity = new StringValue("many") }.FireIn(player.Context);

        Assert.Empty(player.Inventory.Items);
    }

    [Fact]
    public void Items_are_taken_instance_by_instance()
    {
        var loose = new Item { Id = "loose" };
        // An instance without a quantity counts as one item. Taking 5 uses up "a" (3) and "b" (1),
        // then takes 1 of the 4 in "c", so "c" remains with 3 and the emptied instances are gone.
        player.Inventory.Items[loose] = [new(loose, "a", null, 3), new(loose, "b", null, null), new(loose, "c", null, 4)];

        new ConsumeItemFromPlayerTrigger { ItemType = new ItemValue(loose), Quantity = Int(5) }.FireIn(player.Context);

        Assert.Equal([("c", 3)], player.Inventory.GetItemInstances(loose).Select(instance => (instance.InstanceId!, instance.Quantity!.Value)));
    }

    [Fact]
    public void A_failing_inventory_does_not_end_the_content()
    {
        // This player offers nothing but an id. There is no assertion because the test passes as
        // long as neither trigger lets an exception out.
        var broken = Stub.Of<IEternalPlayerContext>(new { TitlePlayerId = "ada" });

        new GrantItemToPlayerTrigger { ItemType = new ItemValue(spark) }.FireIn(broken);
        new ConsumeItemFromPlayerTrigger { ItemType = new ItemValue(spark) }.FireIn(broken);
    }

    [Fact]
    public void Progress_of_a_quest_task_counts_on()
    {
        var task = new QuestTaskLog { Progress = 4 };
        var context = Stub.Of<IEternalQuestTaskContext>(task);

        // Without settings the trigger adds one, so 4 becomes 5. Set replaces the progress
        // instead, and 9.9 is cut to 9, not rounded.
        new UpdateQuestTaskProgressTrigger().Fire(context);
        Assert.Equal(5, task.Progress);
        new UpdateQuestTaskProgressTrigger { Operation = ValueOperation.Set, Value = new FloatValue(9.9f) }.Fire(context);
        Assert.Equal(9, task.Progress);
    }

    [Fact]
    public void A_statistic_grows_for_every_player_of_a_team()
    {
        var custom = new StatisticDefinition { Id = "seeds" };
        var added = new StatisticsLog();
        Player.EternalPlayerContext = Stub.Of<IEternalPlayerContext>(added);
        // The bot joins the team but adds no entry: the log expects "seeds" once, with the amount
        // of a single player.
        Join(new TestPlayer("bot"));

        new UpdateStatisticTrigger { Statistic = BuiltInStatistic.Custom, CustomStatistic = custom, StatisticValue = Int(2) }.FireIn<ICharacterContext>(Team);
        new UpdateStatisticTrigger { Statistic = BuiltInStatistic.DistanceTraveled, StatisticValue = new FloatValue(1.5f) }.FireIn(Player.EternalPlayerContext);
        // An enemy is a character too, yet firing in its context must leave no entry.
        new UpdateStatisticTrigger { Statistic = BuiltInStatistic.EnemiesDefeated, StatisticValue = Int(1) }.FireIn<ICharacterContext>(AddEnemy());

        Assert.Equal([("seeds", 2), ("DistanceTraveled", 1.5)], added.Entries);
    }

    /// <summary>
    /// The expected values follow from a barricade that starts with 4 health: 4 + 3 is 7 and 4 - 3
    /// is 1, while Set ignores the old value.
    /// </summary>
    [Theory, InlineData(HealthChangeType.Set, 3), InlineData(HealthChangeType.Add, 7), InlineData(HealthChangeType.Subtract, 1)]
    public void An_obstacle_can_be_worn_down(HealthChangeType change, int health)
    {
        new UpdateObstacleHealthTrigger { ChangeType = change, Amount = Int(3) }.FireIn<IMapBarricadeNodeContext>(player.Barricade);

        Assert.Equal(health, player.Barricade.Health);
    }

    private sealed class QuestTaskLog
    {
        public int Progress { get; set; }
        public void UpdatePlayerProgress(int progress) => Progress = progress;
    }

    private sealed class StatisticsLog
    {
        /// <summary>
        /// Both overloads write to this one list, under the enum name or the definition's id, so a
        /// test sees the order of the calls as well as which overload was used.
        /// </summary>
        public List<(string, double)> Entries { get; } = [];
        public void AddStatistic(BuiltInStatistic statistic, double value) => Entries.Add((statistic.ToString(), value));
        public void AddStatistic(StatisticDefinition statistic, double value) => Entries.Add((statistic.Id, value));
    }
}
