/*
 * Checks how values that wrap game content compare, describe themselves and let go of what they
 * hold. Equality rests on a key of the content, not on object identity, so the tests build
 * separate objects with equal or differing keys. Descriptions come from a table fed to one theory.
 * The battle test depends on its order of steps: add, read, remove, compare, add again.
 */
namespace OskelShared.Tests;

public class ContentValueTests
{
    [Fact]
    public void The_same_content_is_equal_whichever_object_stands_for_it()
    {
        var kick = new SkillValue(new Skill { Id = "kick" });
        Assert.True(kick.IsEqualTo(new SkillValue(new Skill { Id = "kick" })));
        Assert.False(kick.IsEqualTo(new SkillValue(new Skill { Id = "step" })));
        // The kind counts as well as the id: an item and a skill that are both "kick" differ.
        Assert.False(kick.IsEqualTo(new ItemValue(new Item { Id = "kick" })));
        Assert.False(kick.IsEqualTo(new SkillValue()));
        Assert.True(new SkillValue().IsEqualTo(new SkillValue()));
    }

    [Fact]
    public void Currencies_are_equal_by_their_code()
    {
        // Ids are crossed with codes on purpose: ids "1" and "2" with code "CN" are equal, while
        // the same id with another code is not.
        var coins = new VirtualCurrencyValue(new VirtualCurrency { Id = "1", CurrencyCode = "CN" });
        Assert.True(coins.IsEqualTo(new VirtualCurrencyValue(new VirtualCurrency { Id = "2", CurrencyCode = "CN" })));
        Assert.False(coins.IsEqualTo(new VirtualCurrencyValue(new VirtualCurrency { Id = "1", CurrencyCode = "MD" })));
    }

    /// <summary>
    /// The text is compared exactly, including the differing case of the undefined markers. A
    /// display name wins over the name, as in "A pulse" over "Pulse".
    /// </summary>
    public static TheoryData<IValue, string> Descriptions => new()
    {
        { new SkillValue(new Skill { Name = "GaleKick" }), "Skill(\"GaleKick\")" },
        { new SkillValue(), "Skill(<Undefined>)" },
        { new ItemValue(new Item { Name = "Pulse", DisplayName = "A pulse" }), "Item(\"A pulse\")" },
        { new ItemValue(new Item { Name = "Pulse" }), "Item(\"Pulse\")" },
        { new RoleValue(), "Role(<undefined>)" },
        { new ObjectiveValue(new EnemyObjective { Name = "FightMoth" }), "EnemyObjective(\"FightMoth\")" },
        { new GameEventTaskValue(), "TheValue(\"<undefined>\")" },
        { new CharacterContextValue(), "<Character Instance>" },
    };

    [Theory, MemberData(nameof(Descriptions))]
    public void Content_is_described_by_name(IValue value, string description) => Assert.Equal(description, value.DescribeValue);

    [Fact]
    public void A_character_that_has_left_its_battle_is_gone_for_good()
    {
        var battle = new BattleGameContext(null, null);
        var runner = new GenericCharacterContext();
        battle.AddCharacter(runner);
        var value = new CharacterContextValue(runner);
        Assert.Same(runner, value.Value);

        battle.RemoveCharacter(runner);
        Assert.True(value.IsEqualTo(new CharacterContextValue()));

        // Adding the same object again does not revive the value, which still reads null.
        battle.AddCharacter(runner);
        Assert.Null(value.Value);
    }

    [Fact]
    public void Owned_items_are_equal_by_their_instance()
    {
        // Only the instance id "A1" is shared here; the item objects and the quantities 3 and 1
        // differ.
        var pulse = new InventoryItemInstanceValue(new InventoryItemInstance(new Item(), "A1", null, 3));
        Assert.True(pulse.IsEqualTo(new InventoryItemInstanceValue(new InventoryItemInstance(new Item(), "A1", null, 1))));
        Assert.False(pulse.IsEqualTo(new InventoryItemInstanceValue()));
        Assert.True(new InventoryItemInstanceValue().IsEqualTo(new InventoryItemInstanceValue()));
    }
}
