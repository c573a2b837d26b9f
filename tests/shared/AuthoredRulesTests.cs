/*
 * Checks that rules written as JSON become working objects. Two theories find the rule classes by
 * reflection and send a default instance of each through the content store's format and the wire
 * format. The others read single snippets, evaluate them in a prepared battle or live event and
 * compare the description with the expected text. The last tests cover a nested condition, content
 * named by path, unloaded references and a duration too large for a TimeSpan.
 */
namespace OskelShared.Tests;

/// <summary>Values, conditions and rewards as they come out of content files.</summary>
public class AuthoredRulesTests : BattleTest
{
    private static T Read<T>(string json) => GameContent.Store.Read<T>(json);

    /// <summary>
    /// Looks through the assembly that holds IValue, so a new rule class there is tested without
    /// being listed. Abstract and generic classes are left out because they can't be created as
    /// they are; the others need a constructor without parameters.
    /// </summary>
    public static TheoryData<Type> RulesClasses => new(typeof(IValue).Assembly.GetTypes()
        .Where(type => type is { IsAbstract: false, IsGenericType: false })
        .Where(type => type.IsAssignableTo(typeof(IValue)) || type.IsAssignableTo(typeof(ICondition)) || type.IsAssignableTo(typeof(BaseReward))));

    [Theory, MemberData(nameof(RulesClasses))]
    public void Every_class_can_be_written_and_read(Type type)
    {
        var made = GameContent.Store.Write(Activator.CreateInstance(type)!);
        // Read as object, so only the type name in the JSON can lead back to the right class.
        var read = Read<object>(made);
        Assert.IsType(type, read);
        // Comparing the text written before and after needs no Equals on the rule classes, and
        // shows a property that is written but not read back, if its value differs from the
        // default.
        Assert.Equal(made, GameContent.Store.Write(read));
    }

    [Theory, MemberData(nameof(RulesClasses))]
    public void Every_class_goes_over_the_wire(Type type)
    {
        // The same round trip through BaseJsonObject, whose typed JSON is a separate path from the
        // content store.
        var sent = BaseJsonObject.ToTypedJson(Activator.CreateInstance(type)!);
        var received = BaseJsonObject.FromTypedJson<object>(sent);
        Assert.IsType(type, received);
        Assert.Equal(sent, BaseJsonObject.ToTypedJson(received!));
    }

    [Fact]
    public void The_operands_of_a_value_are_serialized_with_it()
    {
        var cleats = new Gear { Id = "cleats", DisplayName = "Gale Cleats", Role = new Role { Id = "attacker" } };
        // Gear and role now point at each other, so the serializer must not follow these
        // references forever.
        cleats.Role.DefaultGear = cleats;
        IValue[] parts =
        [
            new ConditionalValueProvider(new ValueComparisonCondition { FirstValue = Int(3) }, new RandomIntValue(1, 6), new StringValue("{km}")),
            new WeightedRandomValue([new(2, new TimeSpanValue(TimeSpan.FromSeconds(90)))]),
            new VariableCurrentValue(new GlobalVariableDefinition { Id = "score", Name = "Score" }),
            new RoleOfGear(new GearValue(cleats)),
        ];
        // The first two parts appear twice, once as operands inside the MathValue and once
        // directly in the list, so nesting is covered as well.
        var sent = new RandomValueFromList([new MathValue(parts[0], ValueOperation.Max, parts[1]), .. parts]);
        var received = BaseJsonObject.FromTypedJson<IValue>(BaseJsonObject.ToTypedJson(sent))!;
        // Compares descriptions, so a lost operand is noticed only if it shows in the text.
        Assert.Equal(sent.DescribeValue, received.DescribeValue);
    }

    /// <summary>
    /// The rows fit the setup in the method: gear at level 3, damage of 12, health of 100 that
    /// becomes 101. A weight of 0 can't be drawn, so the random row has one possible result. 7300
    /// seconds are a little over two hours and give 2, and level 3 gear takes the entry for level
    /// 2.
    /// </summary>
    [Theory]
    [InlineData("""{ "$type": "VariableCurrentValue", "Variable": "variables/ThreatLevel" }""", "1")]
    [InlineData("""{ "$type": "ThisCharactersGear" }""", "Gear(\"Gale Cleats\")")]
    [InlineData("""{ "$type": "ThisCharactersCurrentGearLevel" }""", "3")]
    [InlineData("""{ "$type": "ThisSkillValue" }""", "Skill(\"GaleKick\")")]
    [InlineData("""{ "$type": "RoleOfGear", "Value": { "$type": "ThisCharactersGear" } }""", "Role(\"Attacker\")")]
    [InlineData("""{ "$type": "DamageAmount" }""", "12")]
    [InlineData("""{ "$type": "MathValue", "LeftOperand": { "$type": "ThisCharactersHealthValue" }, "Operation": "IncrementBy1" }""", "101")]
    [InlineData(
        """{ "$type": "WeightedRandomValue", "Entries": [{ "Weight": 0 }, { "Weight": 1, "Value": { "$type": "ObjectiveTimeRemaining" } }] }""",
        "(null)")]
    [InlineData("""{ "$type": "CalculateNumberOfHours", "CurrentTime": { "$type": "TimeSpanValue", "ValueAsDouble": 7300 } }""", "2")]
    [InlineData(
        """{ "$type": "InterpolatedStringValue", "Template": "{n} run", "Replacements": [{ "Name": "{n}", "Value": { "$type": "IntValue", "Value": 3 } }] }""",
        "\"3 run\"")]
    [InlineData("""{ "$type": "NumberOfObjectivesAttempted" }""", "0")]
    [InlineData(
        """{ "$type": "ValueBasedOnGearLevel", "Entries": [{ "Level": 2, "Value": { "$type": "RunPaceValue", "Value": "Fast" } }] }""",
        "RunPace(\"Fast\")")]
    public void A_skill_reads_values_from_files(string json, string description)
    {
        Player.Equipment.Add(GameContent.Store.Get<Gear>("gear/GaleCleats").CreateNewContext(Player, 3));
        EventParameters.DamageAmount = new FloatValue(12);
        // The skill comes from the gear equipped above, which is how the values that ask for
        // "this" gear, level or skill find their answers.
        var kick = Player.Equipment[0].Skills.Find(skill => skill.TheSkill!.Name == "GaleKick")!;
        Assert.Equal(description, Read<IValue>(json).ProvideIn(kick)!.DescribeValue);
    }

    /// <summary>
    /// The expected texts follow from the player below: four pulses, 1234 experience shortened to
    /// 1.23K, and an event that ends on March 5.
    /// </summary>
    [Theory]
    [InlineData("""{ "$type": "VariableCurrentValue", "Variable": "variables/TaskGoal" }""", "3")]
    [InlineData("""{ "$type": "QuantityOfItemInPlayerInventory", "ItemValue": { "$type": "ItemValue", "Value": "items/Pulse" } }""", "4")]
    [InlineData("""{ "$type": "TryFormatAsVeryLargeIntegerValue", "NumberValueToFormat": { "$type": "ThisCharactersPlayerExp" } }""", "\"1.23K\"")]
    [InlineData("""{ "$type": "FormatTimestampAsStringValue", "Format": "MMM d", "Value": { "$type": "CurrentGameEventEndDateTime" } }""", "\"Mar 5\"")]
    [InlineData("""{ "$type": "GameEventTaskEntryWithVariableOverridesValue" }""", "")]
    public async Task A_live_events_task_reads_values_from_files(string json, string description)
    {
        var player = new PersistentPlayer { PlayerExp = 1234 };
        player.Give(GameContent.Store.Get<Item>("items/Pulse"), 4);
        player.Event.EndTimeUtc = DateTimeOffset.Parse("2024-03-05T12:00:00Z");
        Assert.Equal(description, (await Read<IValue>(json).ProvideInAsync<IEternalGameEventTaskContext>(player.EventTask))!.DescribeValue);
    }

    [Fact]
    public void Rules_are_put_together_from_files()
    {
        // Three parts must hold together: an enemy is present, the team's health is above 0.4 of
        // its maximum, and 90 seconds exceed 60. The last is true throughout, since its condition
        // always picks the 60; the test changes only the other two.
        var condition = Read<ICondition>("""
            { "$type": "CompoundCondition", "Type": "And", "Conditions": [
              { "$type": "EnemyPresentCondition", "EnemyIsPresent": true },
              { "$type": "InvertCondition", "Condition": { "$type": "TeamHealthCondition", "HealthComparison": "LessThanOrEqual",
                "HealthValue": { "$type": "MathValue", "Operation": "Multiply",
                  "LeftOperand": { "$type": "ThisCharacterTeamMaxHealthValue" },
                  "RightOperand": { "$type": "FloatValue", "Value": 0.4 } } } },
              { "$type": "ValueComparisonCondition", "Comparison": "GreaterThan",
                "FirstValue": { "$type": "TimeSpanValue", "ValueAsDouble": 90 },
                "SecondValue": { "$type": "ConditionalValueProvider", "IfCondition": { "$type": "AlwaysTrueCondition" },
                  "ThenValue": { "$type": "TimeSpanValue", "ValueAsDouble": 60 }, "ElseValue": { "$type": "NullValue" } } }] }
            """);
        var skill = Equip(Player, new Skill());
        // The health part holds already; only the enemy is missing.
        Assert.False(condition.TestIn(skill, -1));
        AddEnemy();
        Assert.True(condition.TestIn(skill, -1));
        // With a maximum of 100 this is exactly the limit: 40 is less than or equal to 40, and the
        // inversion turns that into false.
        Team.Health = 40;
        Assert.False(condition.TestIn(skill, -1));
    }

    [Fact]
    public void Content_is_named_by_its_path()
    {
        var reward = Read<ItemReward>("""{ "$type": "ItemReward", "Item": { "$type": "ItemValue", "Value": "items/Pulse" } }""");
        var player = new PersistentPlayer().Context;
        // The JSON names no quantity, so this also fixes the default of 1.
        Assert.Equal(1, reward.CreateRunRewardDetail(player, player)!.Quantity);
        Assert.Equal(GameContent.Store.Get<Item>("items/Pulse"), reward.Item.AsItem());
    }

    [Fact]
    public void Content_behind_a_reference_is_undefined_until_it_is_loaded()
    {
        // Reading keeps the path without loading the item. Unlike a plain Value, the reference
        // yields null and describes itself as undefined until then.
        var value = Read<ItemValue>("""{ "$type": "ItemValue", "UseAssetReference": true, "ValueReference": "items/Pulse" }""");
        Assert.Equal("Item(<Undefined>)", value.DescribeValue);
        Assert.Null(value.AsGameData());
    }

    [Fact]
    public void A_duration_beyond_all_time_spans_is_still_a_number()
    {
        var endless = Read<TimeSpanValue>("""{ "$type": "TimeSpanValue", "ValueAsDouble": 1e300 }""");
        Assert.Equal(1e300, endless.AsDouble());
        // AsDouble returns the stored number, but the description needs a real TimeSpan, which
        // ends at about 10.7 million days.
        Assert.Throws<OverflowException>(() => endless.DescribeValue);
    }
}
