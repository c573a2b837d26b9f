/*
 * Checks all registered content for rules in the wrong place, bad or repeated ids, run lengths and
 * objective texts. Each test loads the content through the field and disposes it afterwards.
 */
namespace OskelShared.Tests;

public sealed class ContentCheckTests : IDisposable
{
    private const int LongestTextOfARun = 40;

    /// <summary>After this time clients no longer offer to rejoin.</summary>
    private const int LongestRunMinutes = 30;

    private readonly TestContent content = GameContent.Register();

    public void Dispose() => content.Dispose();

    [Fact]
    public void Every_rule_serves_the_place_where_it_stands()
    {
        // One instance checks all content, so an object that several assets share is walked once.
        // Check returns a copy of its list, so clearing it for the next asset loses nothing.
        var rules = new ContentRules();

        Problems.AssertNone(content.GetAllOfType<GameData>().SelectMany(rules.Check));
    }

    [Fact]
    public void Ids_are_guids_and_unique()
    {
        var ids = content.GetAllOfType<GameData>().Select(data => (data.Id, data.AssetId)).ToList();

        // Ids may contain "NPC-" in addition to the GUID; it is removed only for parsing, while
        // uniqueness is checked on the full id.
        Assert.All(ids, entry => Assert.True(Guid.TryParse(entry.Id.Replace("NPC-", ""), out _), entry.AssetId));
        Assert.All(ids.GroupBy(entry => entry.Id), group => Assert.Single(group));
    }

    /// <summary>
    /// Missing minutes count as 0 and so fall outside the range of 1 to 30.
    /// </summary>
    [Fact]
    public void Every_run_has_a_length_and_ends_while_players_can_rejoin() =>
        Assert.All(content.GetAllOfType<MissionArea>(), area => Assert.InRange(area.Minutes ?? 0, 1, LongestRunMinutes));

    [Fact]
    public void An_objective_can_be_read_while_running_and_its_enemies_leave_last()
    {
        var objectives = content.GetAllOfType<BaseObjective>();

        Assert.All(objectives, objective => Assert.InRange(objective.Message.Length, 1, LongestTextOfARun));
        // Only this kind of objective has its three trigger lists checked. The call sets problem
        // before the message is built, since arguments are evaluated from left to right.
        foreach (var objective in objectives.OfType<Objective>())
            Assert.All([objective.OnObjectiveCompletionTriggers, objective.OnObjectiveFailureTriggers, objective.OnObjectiveTimeFailureTriggers],
                triggers => Assert.True(BaseObjective.EnsureRemoveAllNPCTriggerIsLast(triggers, out var problem), $"{objective.Name}: {problem}"));
    }
}
