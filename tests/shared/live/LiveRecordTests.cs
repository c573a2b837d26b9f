/*
 * Checks the records that carry live events, tasks and quests between service and client. Some
 * tests send a response through JSON and back to see what survives, while others check request
 * validation and progress derived from stored fields. Records refer to content by id, so the
 * fixture registers one quest task and two events for the lookups.
 */
namespace OskelShared.Tests;

public sealed class LiveRecordTests : IDisposable
{
    /// <summary>
    /// The constants used here are declared further down, which works because constants do not
    /// depend on initialization order.
    /// </summary>
    private readonly TestContent content = new(
        new QuestTask { Id = "run", CompletionProgress = 3 },
        new GameEvent { Id = Quiet },
        new GameEvent { Id = Tournament, EnableTournamentModeWithLeaderboard = true });
    private const string Quiet = "7a110036-0000-4000-8000-000000000091";
    private const string Tournament = "7a110036-0000-4000-8000-000000000092";

    public void Dispose() => content.Dispose();

    [Fact]
    public void Variables_of_an_event_last()
    {
        var variable = new GameEventVariableDefinition { Id = "kilometres", StartingValue = new FloatValue(1) };
        var gameEvent = new GameEventDetail();
        // Nothing has been set yet, so the variable's starting value is returned.
        Assert.Equal(1, ((INumericValue)gameEvent.GetValue(variable)!).AsFloat());

        // The pair without a variable has to be skipped without disturbing the other one.
        gameEvent.SetValues([new(variable, new FloatValue(2.5f)), new(null, new IntValue(1))]);
        var received = BaseJsonObject.FromJson<GetGameEventsResponse>(new GetGameEventsResponse { GameEvents = [gameEvent] }.ToString())!.GameEvents[0];
        Assert.Equal(2.5, ((INumericValue)received.GetValue(variable)!).AsFloat());

        // Setting null removes the stored value, which makes the starting value show again.
        received.SetValue(variable, null);
        Assert.Equal(1, ((INumericValue)received.GetValue(variable)!).AsFloat());
    }

    [Fact]
    public void A_task_knows_its_event_after_deserialization()
    {
        var sent = new GetGameEventsResponse { GameEvents = [new() { ContextId = "event", Tasks = [new() { ContextId = "task", ContentId = "run" }] }] };

        var received = BaseJsonObject.FromJson<GetGameEventsResponse>(sent.ToString())!.GameEvents[0];

        // The task must point to the very event object that was read, not to an equal copy.
        Assert.Same(received, received.Tasks[0].Event);
        Assert.Same(received.Tasks[0], received.GetTask("task"));
        // Tasks are found by ContextId; "run" is the ContentId and so must not match.
        Assert.Null(received.GetTask("run"));
    }

    /// <summary>
    /// The older form is one untyped map. Its values are sorted by their JSON kind, so 2 lands
    /// among the integers and 5.5 among the decimals.
    /// </summary>
    [Fact]
    public void An_older_answer_still_brings_the_players_variables()
    {
        var answer = BaseJsonObject.FromJson<GetGameEventsResponse>("""{ "PlayerVariables": { "tier": 2, "gear": "cleats", "pace": 5.5, "gift": true } }""")!;

        var values = answer.PlayerVariableValues;
        Assert.Equal(
            (2, "cleats", 5.5, true),
            (values.IntegerValues["tier"], values.StringValues["gear"], values.DecimalValues["pace"], values.BooleanValues["gift"]));
    }

    /// <summary>
    /// The checks run from form to existence to tournament mode, and the first refusal is the one
    /// compared. No result at all means the request is accepted.
    /// </summary>
    [Theory]
    [InlineData(Tournament, null)]
    [InlineData(Quiet, "Cannot fetch leaderboard for game event that does not have leaderboard enabled.")]
    [InlineData("7a110036-0000-4000-8000-000000000099", "ContentNotFound|Game event not found.")]
    [InlineData("tournament", "InvalidParams|Game event id must be a valid guid.")]
    public void Only_a_tournament_has_a_leaderboard(string id, string? refusal)
    {
        CustomValidator.TryValidateObject(new GetGameEventLeaderboardRequest { GameEventId = id }, out var results, null);

        Assert.Equal(refusal, results.FirstOrDefault()?.ErrorMessage);
    }

    /// <summary>
    /// In the first argument y marks a claimed quest. Progress is the position of the first
    /// unclaimed quest counted from 1, so "y-y-" stands at 2 although two are claimed. With all
    /// claimed it stays at the total, 4 rather than 5, and an empty line counts as done.
    /// </summary>
    [Theory]
    [InlineData("", 0, 0, null, true)]
    [InlineData("yy--", 3, 4, 2, false)]
    [InlineData("y-y-", 2, 4, 1, false)]
    [InlineData("yyyy", 4, 4, null, true)]
    public void A_quest_line_is_at_its_first_unclaimed_quest(string claimed, int current, int total, int? index, bool done)
    {
        var line = new QuestLineDetail { Quests = [.. claimed.Select(state => new QuestDetail { RewardClaimed = state == 'y' })] };

        Assert.Equal((current, total), line.CurrentQuestLineProgress);
        Assert.Same(index is { } i ? line.Quests[i] : null, line.CurrentQuest);
        Assert.Equal((done, claimed.Count(state => state == 'y')), (line.AllCompletedAndClaimed, line.CompletedAndClaimedCount));
    }

    /// <summary>
    /// The registered task needs 3 points. An id without content offers no reward however high the
    /// progress, as there is no goal to compare with.
    /// </summary>
    [Theory, InlineData("run", 2, false, false), InlineData(
        "run", 3, false, true), InlineData("run", 3, true, false), InlineData("run", -1, false, false), InlineData("unknown", 9, false, false)]
    public void A_finished_task_has_a_reward_to_claim(string id, int progress, bool claimed, bool available) =>
        Assert.Equal(available, new QuestTaskDetail { ContentId = id, Progress = progress, RewardClaimed = claimed }.RewardsAvailable);

    [Fact]
    public void An_event_has_a_schedule_and_a_place_for_each_environment()
    {
        var gameEvent = new GameEvent { VisibleOnMainEventsList = ApplicationEnvironmentFlags.Production };

        // Testing shares the schedule of the non-production environments, while an unknown
        // environment is refused instead of falling back to either schedule.
        Assert.Same(gameEvent.NonprodSchedule, gameEvent.GetSchedule(ApplicationEnvironment.Testing));
        Assert.Same(gameEvent.ProductionSchedule, gameEvent.GetSchedule(ApplicationEnvironment.Production));
        Assert.Throws<ArgumentException>(() => gameEvent.GetSchedule(ApplicationEnvironment.Unknown));
        Assert.Equal(
            (false, true),
            (gameEvent.ShouldDisplayOnEventsList(ApplicationEnvironment.Nonprod), gameEvent.ShouldDisplayOnEventsList(ApplicationEnvironment.Production)));
    }
}
