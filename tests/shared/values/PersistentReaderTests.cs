/*
 * Checks values that read a persistent player's data through different contexts: the player, a
 * quest task, a game event, its task and a map barricade. Most tests change the PersistentPlayer
 * fixture and then call Read, which evaluates a value both synchronously and asynchronously and
 * returns its description. The offline test calls ProvideIn directly instead, since there only the
 * synchronous result is of interest. Time-dependent reads run under a TestHost with a fixed clock.
 */
namespace OskelShared.Tests;

public class PersistentReaderTests
{
    private static readonly Gear cleats = new() { Id = "cleats", Name = "GaleCleats" };
    private static readonly Item pulse = new() { Id = "pulse", Name = "Pulse", ConsumableUsageCount = 1 };

    /// <summary>
    /// xUnit creates a new instance of the class for each test case, so changes to the player do
    /// not leak into other tests.
    /// </summary>
    private readonly PersistentPlayer player = new();

    /// <summary>Reads the value synchronously and asynchronously, and asserts that both agree.</summary>
    private static async Task<string?> Read<C>(IValue value, C context)
    {
        // Expected results are therefore descriptions: "(null)" stands for a NullValue, whereas a
        // null string would mean that no value came back at all.
        var now = value.ProvideIn(context)?.DescribeValue;
        Assert.Equal(now, (await value.ProvideInAsync(context))?.DescribeValue);
        return now;
    }

    [Fact]
    public async Task Every_context_reaches_its_player()
    {
        Assert.Equal("7", await Read(new ThisCharactersPlayerLevel(), player.Context));
        Assert.Equal("250", await Read(new ThisCharactersPlayerExp(), player.QuestTask));
        // The type argument is spelled out so that the value is asked through the interface;
        // inference would pick the fixture's concrete type.
        Assert.Equal("\"Ada\"", await Read<IEternalGameEventContext>(new ThisCharactersDisplayName(), player.Event));
        Assert.Equal("7", await Read<IEternalGameEventTaskContext>(new ThisCharactersPlayerLevel(), player.EventTask));
        Assert.Equal("7", await Read<IMapBarricadeNodeContext>(new ThisCharactersPlayerLevel(), player.Barricade));

        player.DisplayName = null;
        // A missing name reads as empty text and not as a NullValue.
        Assert.Equal("\"\"", await Read(new ThisCharactersDisplayName(), player.Context));
    }

    [Fact]
    public async Task The_equipped_gear_is_looked_up()
    {
        Assert.Equal("(null)", await Read(new ThisCharactersGear(), player.Context));
        // EquippedGear holds the id of an owned instance, not that of the catalogue item, so the
        // item must be given first.
        player.EquippedGear = player.Give(cleats).InstanceId;
        Assert.Equal("Gear(\"GaleCleats\")", await Read(new ThisCharactersGear(), player.Context));
        player.EquippedGear = player.Give(pulse).InstanceId;
        Assert.Equal("Item(\"Pulse\")", await Read<IEternalGameEventContext>(new ThisCharactersGear(), player.Event));
        // An id that matches no owned instance leads to a NullValue instead of an error.
        player.EquippedGear = "sold";
        Assert.Equal("(null)", await Read<IMapBarricadeNodeContext>(new ThisCharactersGear(), player.Barricade));

        // The event task finds its player through the owner of its event, so removing that owner
        // leaves it without gear.
        player.Event.Owner = null;
        Assert.Equal("(null)", await Read<IEternalGameEventTaskContext>(new ThisCharactersGear(), player.EventTask));
    }

    [Fact]
    public async Task Gear_is_counted_by_its_level()
    {
        // Without gear the maximum is a NullValue, not 0.
        Assert.Equal("(null)", await Read(new ThisCharactersMaximumGearLevel(), player.Context));
        player.Give(cleats);
        player.Give(cleats, level: 3);
        player.Give(cleats, level: 5);
        Assert.Equal("5", await Read(new ThisCharactersMaximumGearLevel(), player.QuestTask));
        // Two of the three gears are at level 3 or below. In the next check 5.9 is cut to 5 and
        // finds one gear. The text "4" is not taken as the number 4, since the gear at level 3 is
        // counted as greater too.
        Assert.Equal("2", await Count(ConditionComparison.LessThanOrEqual, new IntValue(3)));
        Assert.Equal("1", await Count(ConditionComparison.EqualTo, new FloatValue(5.9f)));
        Assert.Equal("3", await Count(ConditionComparison.GreaterThan, new StringValue("4")));

        Task<string?> Count(ConditionComparison comparison, IValue level) =>
            Read<IEternalGameEventContext>(new CountOfThisCharactersGearItemsBasedOnLevel(comparison, level), player.Event);
    }

    [Fact]
    public async Task Items_are_counted_by_their_quantity()
    {
        var pulses = new QuantityOfItemInPlayerInventory { ItemValue = new ItemValue(pulse) };
        Assert.Equal("0", await Read(pulses, player.Context));
        player.Give(pulse, 5);
        player.Give(pulse, 2);
        // Quantities are added up over the instances, so 5 and 2 make 7 and not 2.
        Assert.Equal("7", await Read<IMapBarricadeNodeContext>(pulses, player.Barricade));
        Assert.Equal("(null)", await Read(new QuantityOfItemInPlayerInventory { ItemValue = new ItemValue() }, player.Context));
    }

    [Theory]
    [InlineData(" 12 ", "12")]
    [InlineData("", "-1")]
    [InlineData("abc", "-1")]
    public async Task A_number_is_read_from_the_first_instance_of_an_item(string stored, string read)
    {
        // The last argument, -1, is the fallback when there is no instance, no such metadata or no
        // readable number. Spaces around the number are accepted.
        var level = new InventoryItemInstanceMetadataIntValue(new GetFirstInventoryItemInstanceForItemType(new GearValue(cleats)), "Level", -1);
        Assert.Equal("-1", await Read<IEternalGameEventContext>(level, player.Event));

        // The second instance has no metadata, so the case " 12 " would read -1 if the first were
        // not the one chosen.
        player.Inventory.Items[cleats] = [new(cleats, "A", new Dictionary<string, string> { ["Level"] = stored }, null), new(cleats, "B", null, null)];
        Assert.Equal(read, await Read<IEternalGameEventContext>(level, player.Event));
    }

    [Fact]
    public void Nothing_waits_for_the_backend()
    {
        player.Give(cleats, level: 5);
        player.EquippedGear = "any";
        // With the player offline the synchronous read falls back at once: the maximum level is 1
        // although a gear of level 5 was given, and the lookups yield NullValue.
        player.Offline = true;
        Assert.Equal("1", new ThisCharactersMaximumGearLevel().ProvideIn(player.Context)!.DescribeValue);
        Assert.Same(NullValue.Instance, new ThisCharactersGear().ProvideIn(player.Context));
        Assert.Same(NullValue.Instance, new QuantityOfItemInPlayerInventory { ItemValue = new ItemValue(pulse) }.ProvideIn(player.Context));
        Assert.Same(NullValue.Instance, new GetFirstInventoryItemInstanceForItemType(new ItemValue(pulse)).ProvideIn<IEternalGameEventContext>(player.Event));
    }

    [Fact]
    public async Task Quests_events_and_obstacles_read_themselves()
    {
        using var host = new TestHost { UtcNow = DateTimeOffset.Parse("2024-03-05T14:00:00Z") };
        player.Event.Score = 120;
        // The fraction separates two readings: the end date is described in whole seconds, while
        // the time remaining keeps the 0.9.
        player.Event.EndTimeUtc = DateTimeOffset.Parse("2024-03-05T15:00:00.9Z");
        player.Map.EndTime = DateTimeOffset.Parse("2024-03-05T13:00:00Z");
        player.EventTask.Points = 5;
        IEternalGameEventTaskContext task = player.EventTask;

        Assert.Equal("3", await Read(new CurrentQuestTaskProgress(), player.QuestTask));
        Assert.Equal("120", await Read(new CurrentGameEventScore(), task));
        Assert.Equal("5", await Read(new CurrentGameEventTaskPoints(), task));
        Assert.Equal("2024-03-05T15:00:00Z", await Read(new CurrentGameEventEndDateTime(), task));
        Assert.Same(task, ((GameEventTaskContextValue)new ThisGameEventTaskContextValue().ProvideIn(task)!).Value);
        Assert.Equal("4", await Read<IMapBarricadeNodeContext>(new ObstacleNodeHealthValue(), player.Barricade));
        Assert.Equal("5", await Read<IMapBarricadeNodeContext>(new ObstacleNodeStartingHealthValue(), player.Barricade));
        Assert.Equal("01:00:00.9000000", await Read<IEternalGameEventContext>(new CurrentTimeRemaining(), player.Event));
        // The map ended an hour before the fixed clock, and the remaining time goes negative
        // instead of stopping at zero.
        Assert.Equal("-01:00:00", await Read<IMapBarricadeNodeContext>(new CurrentTimeRemaining(), player.Barricade));
    }

    [Fact]
    public void A_task_that_its_event_no_longer_has_is_gone()
    {
        var value = new GameEventTaskContextValue(player.EventTask);
        Assert.Same(player.EventTask, value.Value);
        // The value checks that the event still has the task, so it reads null even though the
        // task object lives on.
        player.Event.RemoveTask(player.EventTask);
        Assert.Null(value.Value);
    }
}
