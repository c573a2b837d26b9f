/*
 * Checks rules of the game data model: identity, tag inheritance, table lookup, context and
 * environment flags, and the registry of value and trigger types. The tests build small objects in
 * place, while the tag test goes through a content store, because tags name their parents by id
 * and these have to be looked up.
 */
namespace OskelShared.Tests;

public class GameDataTests
{
    [Fact]
    public void Content_is_what_its_id_says()
    {
        GameData tag = new GameDataTag { Id = "a" }, role = new Role { Id = "a" };
        // Equality goes by id and ignores the class. Both variables are declared as GameData, so
        // the operator of the base type is used.
        Assert.True(tag == role);
        // The hash code must agree with that equality, or the set would keep both.
        Assert.Single(new HashSet<GameData> { tag, role });
        Assert.True(tag != null);
        Assert.True(new GameDataTag() == new Role());
    }

    [Fact]
    public void Tags_are_found_through_their_parents_also_in_a_circle()
    {
        // Weapon and sword name each other, and so do weapon and thing. The search for food below
        // finds no match, so it ends only if visited tags are not followed again.
        using var content = new ContentFolder()
            .Add("sword.json", """{ "$type": "GameDataTag", "id": "sword", "dataTags": ["weapon"] }""")
            .Add("weapon.json", """{ "$type": "GameDataTag", "id": "weapon", "dataTags": ["thing", "sword"] }""")
            .Add("thing.json", """{ "$type": "GameDataTag", "id": "thing", "dataTags": ["weapon"] }""");
        var sword = content.Store.Get<GameDataTag>("sword");

        // Found in two steps, from sword to weapon to thing. A fresh object will do, as the id is
        // what is compared.
        Assert.True(sword.HasTag(new GameDataTag { Id = "thing" }));
        Assert.False(sword.HasTag(new GameDataTag { Id = "food" }));
        Assert.False(new GameDataTag().HasTag(sword));
    }

    [Fact]
    public void A_table_gives_the_first_value_of_a_key()
    {
        var table = new GameDataTable<int>
        {
            Collections =
            [
                new() { Name = "first", Elements = [new() { Key = "a", Value = 1 }] },
                new() { Name = "second", Elements = [new() { Key = "a", Value = 2 }, new() { Key = "b", Value = 3 }] },
            ],
        };
        // Key a is in both collections and the first one wins with 1. The missing c gives 0, the
        // default of int, which looks the same as a stored 0.
        Assert.Equal((1, 3, 0), (table.GetKeyInAllCollections("a"), table.GetKeyInAllCollections("b"), table.GetKeyInAllCollections("c")));
        Assert.Equal(2, table.GetKeyPairValueFromCollection(table.GetCollection("second"), "a")!.Value);
        // An unknown collection name must pass through both calls and end as null, not as an
        // exception.
        Assert.Null(table.GetKeyPairValueFromCollection(table.GetCollection("third"), "a"));
    }

    [Fact]
    public void A_kind_of_context_is_covered_by_its_own_flag()
    {
        Assert.True(ContextTypeFlags.All.AppliesToContextType<IMapPlayerContext>());
        Assert.False(ContextTypeFlags.All.AppliesToContextType<string>());
        Assert.False(ContextTypeFlags.None.AppliesToContextType<IMapPlayerContext>());
        Assert.True(ContextTypeFlags.SingleplayerMapCollMilestoneContext.AppliesToContextType<IMapPathCollectableMilestoneContext>());
        // The flag for plain milestones does not reach the collectable kind, despite the similar
        // names.
        Assert.False(ContextTypeFlags.SingleplayerMapMilestoneContext.AppliesToContextType<IMapPathCollectableMilestoneContext>());
    }

    /// <summary>
    /// Case is ignored, and a name that is not known, or null, maps to Unknown instead of throwing.
    /// </summary>
    [Theory]
    [InlineData("development", ApplicationEnvironment.Nonprod)]
    [InlineData("Production", ApplicationEnvironment.Production)]
    [InlineData("home", ApplicationEnvironment.Unknown)]
    [InlineData(null, ApplicationEnvironment.Unknown)]
    public void Environments_are_known_by_name(string? name, ApplicationEnvironment environment) =>
        Assert.Equal(environment, ApplicationEnvironmentExtensions.GetEnvironmentFromString(name));

    [Fact]
    public void Only_real_environments_can_be_flagged()
    {
        Assert.True(ApplicationEnvironmentFlags.Nonprod.IsFlaggedForEnvironment(ApplicationEnvironment.Nonprod));
        Assert.False(ApplicationEnvironmentFlags.Nonprod.IsFlaggedForEnvironment(ApplicationEnvironment.Production));
        // Testing has no flag of its own, so asking for it is an error and not merely false.
        Assert.Throws<ArgumentException>(() => ApplicationEnvironmentFlags.Nonprod.IsFlaggedForEnvironment(ApplicationEnvironment.Testing));
    }

    [Fact]
    public void Editor_paths_are_tidied()
    {
        // Outer spaces and trailing slashes are cut from the path, and a blank name becomes null.
        var entry = new VantleDropdownPathAttribute(" Game Data/Skills// ", "  ");
        Assert.Equal(("Game Data/Skills", null), (entry.Path, entry.Name));
    }

    [Fact]
    public void The_type_registry_knows_what_fits_where()
    {
        var all = GameDataTypes.GetAllConcreteValueTypes(true);
        Assert.Contains(typeof(INumericValue), all);
        Assert.Contains(typeof(CharacterContextValue), all);
        Assert.DoesNotContain(typeof(INumericValue), GameDataTypes.GetAllConcreteValueTypes(false));

        // IntValue yields just itself, while MathValue can yield several kinds, which must be
        // concrete and not event parameters.
        Assert.Equal([typeof(IntValue)], GameDataTypes.GetTypesProvidedByValueType(typeof(IntValue)));
        var sums = GameDataTypes.GetTypesProvidedByValueType(typeof(MathValue));
        Assert.Contains(typeof(FloatValue), sums);
        Assert.DoesNotContain(sums, type => type.IsAbstract || type.IsDefined(typeof(EventParameterAttribute), true));

        var triggers = GameDataTypes.GetAllowedTriggerOrConditionTypes<ITrigger>().ToList();
        Assert.Contains(typeof(IfThenElseTrigger), triggers);
        Assert.DoesNotContain(typeof(MultiTrigger), triggers);
    }
}
