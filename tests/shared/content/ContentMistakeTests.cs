/*
 * Feeds small faulty assets to the content check and expects a fragment of the right message. Each
 * row supplies JSON members, which Check wraps into one asset in a temporary folder, loads through
 * that folder's store and returns as the joined problems.
 */
namespace OskelShared.Tests;

/// <summary>Mistakes that load without an error, so that only the content check can name them.</summary>
public sealed class ContentMistakeTests
{
    /// <summary>
    /// A constant, because attribute arguments require one. It is a well-formed GUID, so the row
    /// that uses it twice is wrong only in the repetition.
    /// </summary>
    private const string Id = "6f1c1c1e-8d0a-4a54-9a3e-0d6a3a1b2c3d";

    /// <summary>
    /// The spaces inside the quotes keep a leading or closing quote of the JSON apart from the raw
    /// string's delimiter. In the schedule row the end refers back to the start's own object, so
    /// both are the same moment and the window has no length.
    /// </summary>
    [Theory]
    [InlineData("Skill", """ "IsUnlimited": true, "MaxTimeSecondsValue": { "$type": "IntValue", "Value": 5 } """, "IntValue 999")]
    [InlineData("Skill", """ "NameSwitch": null """, "\"NameSwitch\" is required")]
    [InlineData("Item", """ "Stackable": true """, "ConsumableUsageCount of at least 1")]
    [InlineData("GameEvent", """ "ScoreBasedRewards": [{}] """, "ScoreBasedRewards[0]: \"RewardEntryId\" is required")]
    [InlineData("GameEvent", """ "ScoreBasedRewards": [{ "RewardEntryId": "a" }], "RankBasedRewards": [{ "RewardEntryId": "a" }] """, "RewardEntryId a")]
    [InlineData("GameEvent", """ "ScoreBasedRewards": [{ "RequiredEventScoreValue": { "$type": "IntValue", "Value": -1 } }] """, "at least 0")]
    [InlineData("GameEvent", """ "CustomActions": [{ "Parameters": [{ "DefaultValue": { "$type": "RandomIntValue" } }] }] """, "DefaultValue must be")]
    [InlineData(
        "GameEvent",
        """
        "ProductionSchedule": { "ScheduleEntries": [
          { "$type": "GameEventSingleStartAndEnd", "StartDateAndTime": { "$id": "moment" }, "EndDateAndTime": { "$ref": "moment" } }] }
        """,
        "must end after its start")]
    [InlineData("GameEventTask", """ "StartingTaskPoints": -1 """, "StartingTaskPoints must be at least 0")]
    [InlineData("GameEventTask", """ "MaximumTaskPoints": -1 """, "MaximumTaskPoints must be at least 0")]
    [InlineData("GameEventTask", """ "TaskRewards": [{ "RequiredEventTaskPointsValue": { "$type": "IntValue", "Value": -1 } }] """, "at least 0")]
    public void The_content_check_names_the_mistake(string type, string members, string problem) => Assert.Contains(problem, Check(type, members));

    /// <summary>
    /// The choices are inserted between the brackets of a JSON list, so one row can supply two
    /// objects separated by a comma.
    /// </summary>
    [Theory]
    [InlineData("{}", "\"RewardId\" is required")]
    [InlineData("""{ "RewardId": "abc" }""", "a GUID of its own")]
    [InlineData($$"""{ "RewardId": "{{Id}}" }, { "RewardId": "{{Id}}" }""", "a GUID of its own")]
    public void A_treasures_choices_need_ids_that_last(string choices, string problem) => Assert.Contains(
        problem, Check("PathroverMap", $$""" "elementsDict": { "chest": { "$type": "MapNode_Platform_Treasure", "RewardChoices": [{{choices}}] } } """));

    private static string Check(string type, string members)
    {
        // The folder must live until CheckAll has returned, and the joined string is complete
        // before it is disposed.
        using var content = new ContentFolder().Add("Sample.json", $$"""{ "$type": "{{type}}", {{members}} }""");
        return string.Join('\n', content.Store.CheckAll());
    }
}
