/*
 * Checks the loaded mission content against two rules, one about time and one about the order of
 * objectives. Building RunGame loads the definitions, which the tests then read from
 * GameDataController.
 */
using Trailvex.Client.Host;

namespace Trailvex.Client.Tests;

/// <summary>Rules for mission content, so that every run is playable and ends by itself.</summary>
public sealed class MissionContentTests : IDisposable
{
    private readonly RunGame game = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void The_last_objective_and_the_outro_end_before_the_phone_times_out()
    {
        var missions = GameDataController.Instance.GetAllOfType<ContentDefinition>();
        var objectives = GameDataController.Instance.GetAllOfType<BaseObjective>();
        // OfType also drops the null that a mission without an outro adds here.
        var longestWait = missions.SelectMany(mission => mission.ObjectiveEntries.Append(mission.OutroObjectiveEntry!))
            .OfType<ContentDefinitionObjectiveEntry>()
            .Max(entry => entry.WaitTimeBeforeStart + entry.WaitTimeAfterEnd);

        // The longest windows and waits may come from different missions, so the sum is an upper
        // bound for each single one.
        var overtime = objectives.Where(objective => objective is not OutroObjective).Max(objective => objective.TimeWindow)
            + objectives.OfType<OutroObjective>().Max(outro => outro.TimeWindow) + 2 * longestWait;

        Assert.InRange(overtime.TotalSeconds, 1, game.Run.missedEndRunTimeDelay);
    }

    [Fact]
    public void A_mission_that_finds_a_pace_does_so_before_its_last_objective_and_with_the_graph_for_it()
    {
        foreach (var mission in GameDataController.Instance.GetAllOfType<ContentDefinition>())
        {
            // FindIndex gives -1 if no objective sets a baseline; the graph must then be absent
            // too.
            var place = mission.ObjectiveEntries.FindIndex(
                entry => entry is ContentDefinitionObjectiveEntry { ObjectiveValue: ObjectiveValue { TheValue: SetBaselineObjective } });
            Assert.Equal(place >= 0, mission.GraphReferences.Exists(graph => graph.AssetId == "graphs/Baseline"));
            // With -1 this still demands an objective: an empty mission compares -1 with -1 and
            // fails.
            Assert.True(place < mission.ObjectiveEntries.Count - 1, mission.Name);
        }
    }
}
