/*
 * Checks what the player context reports about the signed-in player and where it gets it.
 * Registration and statistics are derived from data cached on PlayerController, which the tests
 * assign directly, while variables and quest lines depend on answers from the scripted backend.
 * The constructor logs in before each test, with the quest and events services added to the game.
 * Some tests hold back or repeat steps to observe the state between a local change and the
 * backend's answer.
 */
using Trailvex.Client.Events;
using Trailvex.Client.Host;
using Trailvex.Client.Missions;
using Trailvex.Client.Player;

namespace Trailvex.Client.Tests;

public sealed class PlayerContextTests : IDisposable
{
    private readonly PlayerGame game = new(new QuestService(), new EventsService());

    public PlayerContextTests() => game.LogIn();

    private ThisClientEternalPlayerContext Context => game.Context;

    public void Dispose() => game.Dispose();

    /// <summary>
    /// The force tag only helps a player without an email address: it makes them verified though
    /// not registered, but it does not override a pending address.
    /// </summary>
    [Theory]
    [InlineData(null, "x", false, false)]
    [InlineData(null, "title.ForceVerified", false, true)]
    [InlineData(EmailVerificationStatus.Pending, "title.ForceVerified", true, false)]
    [InlineData(EmailVerificationStatus.Confirmed, "x", true, true)]
    public void Registered_and_verified_follow_the_email_status_and_the_force_tag(
        EmailVerificationStatus? status, string tag, bool isRegistered, bool isVerified)
    {
        // Until a profile has been loaded the player counts as neither registered nor verified.
        Assert.Equal((false, false), (Context.PlayerRegistered, Context.PlayerVerified));

        game.Player.PlayerProfile = new()
        {
            ContactEmailAddresses = status is { } known ? [new() { EmailAddress = "ada@example.org", VerificationStatus = known }] : null,
            Tags = [new() { TagValue = tag }],
        };

        Assert.Equal((isRegistered, isVerified), (Context.PlayerRegistered, Context.PlayerVerified));
    }

    [Theory]
    [InlineData(EmailVerificationStatus.Pending, true, 1)]
    [InlineData(EmailVerificationStatus.Confirmed, true, 0)]
    [InlineData(EmailVerificationStatus.Pending, false, 0)]
    public void Regaining_focus_refreshes_a_pending_email_verification(EmailVerificationStatus status, bool isFocused, int fetches)
    {
        game.LogIn("ada", "ada@example.org");
        game.Player.PlayerProfile = new() { ContactEmailAddresses = [new() { EmailAddress = "ada@example.org", VerificationStatus = status }] };
        // The backend already knows the address as confirmed while the cached profile may still
        // say pending, as when the player has followed the link outside the game.
        game.Backend.Answer("GetPlayerProfile", new GetPlayerProfileResult
        {
            PlayerProfile = new()
            {
                ContactEmailAddresses = [new() { EmailAddress = "ada@example.org", VerificationStatus = EmailVerificationStatus.Confirmed }],
            },
        });
        Assert.NotNull(ThisClientEternalPlayerContext.Instance);

        game.Session.Initialize();
        GameMaster.onApplicationFocus.Invoke(isFocused);
        // Once the session is disposed, another focus event must not add a fetch.
        game.Host.Run(game.Session.Dispose());
        GameMaster.onApplicationFocus.Invoke(isFocused);
        game.Host.Step();

        Assert.Equal(fetches, game.Backend.CountOf("GetPlayerProfile"));
        // In these rows the result happens to equal isFocused: the first is confirmed by the
        // fetch, the second was confirmed from the start, and the third stays pending because
        // nothing was fetched.
        Assert.Equal(isFocused, Context.PlayerVerified);
    }

    [Fact]
    public void Variables_can_be_set_only_once_the_events_are_fetched()
    {
        var variable = new VariableDefinition { Id = "laps", StartingValue = new IntValue(3) };
        // Without fetched events the new value is dropped silently, and reading falls back to the
        // starting value of 3.
        Context.SetValue(variable, new IntValue(4));
        Assert.Equal(3, ((IntValue)Context.GetValue(variable)!).Value);

        game.Backend.Answer("GetGameEvents", new GetGameEventsResponse());
        game.Host.Run(EventsController.Instance.GetGameEvents());
        // The second entry has no variable and is skipped without stopping the first from being
        // set.
        Context.SetValues([new() { Variable = variable, Value = new IntValue(5) }, new() { Value = new IntValue(6) }]);
        Assert.Equal(5, ((IntValue)Context.GetValue(variable)!).Value);

        // Setting null removes the stored value, so the starting value shows again.
        Context.SetValue(variable, null);
        Assert.Equal(3, ((IntValue)Context.GetValue(variable)!).Value);
    }

    [Fact]
    public void Statistics_are_those_of_the_last_lookup()
    {
        var definition = new StatisticDefinition { Id = "laps" };
        // Before any lookup, statistics read as 0 and do not fail.
        Assert.Equal((0, 0), (Context.GetCurrentStatisticValue(BuiltInStatistic.DistanceTraveled), Context.GetRecentStatisticValue(definition)));

        // The current value is taken from All and the recent one from Recent. Built-in statistics
        // have members of their own, while others are found in the dictionary by the definition's
        // id, here "laps".
        game.Player.CachedLocalPlayerProfileResponse = new()
        {
            PlayerStatistics = new() { DistanceTraveled = new() { All = 42, Recent = 7, Trend = StatisticTrend.Upward } },
            AdditionalPlayerStatistics = new() { ["laps"] = new() { Recent = 2 } },
        };

        Assert.Equal(
            (42, 7),
            (Context.GetCurrentStatisticValue(BuiltInStatistic.DistanceTraveled), Context.GetRecentStatisticValue(BuiltInStatistic.DistanceTraveled)));
        Assert.Equal(StatisticTrend.Upward, Context.GetStatisticTrend(BuiltInStatistic.DistanceTraveled));
        Assert.Equal(StatisticTrend.None, Context.GetStatisticTrend(BuiltInStatistic.Custom));
        Assert.Equal(2, Context.GetRecentStatisticValue(definition));
    }

    [Fact]
    public void Quest_lines_show_the_records_of_the_backend()
    {
        var line = Line(unread: true);
        game.Backend.Answer("GetQuestLines", new GetQuestLinesResponse { QuestLines = [line] });
        var context = Assert.Single(game.Host.Run(Context.GetAllQuestLineContexts()));

        // The contexts are kept after the first fetch: the same object comes back by id, and
        // neither this call nor the one with an unknown id asks the backend again.
        Assert.Same(context, game.Host.Run(Context.GetQuestLineContext(context.ContextId)));
        Assert.Null(game.Host.Run(Context.GetQuestLineContext("no id")));
        Assert.Equal(1, game.Backend.CountOf("GetQuestLines"));
        Assert.Equal(("second", 1, 2), (context.CurrentQuest!.ContextId, context.CompletedQuests.Count, context.AllQuests.Count));
        // Callers receive a list of their own, so clearing it must not empty the quest line.
        context.AllQuests.Clear();
        Assert.Equal(2, context.AllQuests.Count);
    }

    [Theory]
    [InlineData("success", false)]
    [InlineData("No", true)]
    public void Reading_a_quest_line_counts_when_the_backend_agrees(string answer, bool isUnread)
    {
        game.WithContent();
        game.Backend.Answer("GetQuestLines", new GetQuestLinesResponse { QuestLines = [Line(unread: true)] }).Answer("MarkQuestLineAsRead", answer);
        var context = Assert.Single(game.Host.Run(Context.GetAllQuestLineContexts()));
        var hold = new TaskCompletionSource();
        // Holding the answer back makes the time between the local change and the backend's reply
        // observable. The flag is cleared at once, and only a reply other than success sets it
        // again.
        game.Backend.Hold = hold.Task;

        context.HasUnreadContent = false;
        Assert.False(context.HasUnreadContent);
        hold.SetResult();
        game.Host.Step();

        Assert.Equal((isUnread, 1), (context.HasUnreadContent, game.Backend.CountOf("MarkQuestLineAsRead")));
    }

    /// <summary>
    /// A quest is complete when the rewards of its tasks are claimed. The first quest here is
    /// complete; the second still has one unclaimed task, which makes it the current one.
    /// </summary>
    private static QuestLineDetail Line(bool unread) => new()
    {
        ContextId = Guid.NewGuid().ToString(),
        HasUnreadContent = unread,
        Quests =
        [
            new() { ContextId = "first", Tasks = [new() { RewardClaimed = true }] },
            new() { ContextId = "second", Tasks = [new() { RewardClaimed = true }, new()] },
        ],
    };
}
