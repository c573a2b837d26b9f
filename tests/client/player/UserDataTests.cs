/*
 * Checks how a player's custom data is read, changed, uploaded and parsed. The constructor fixes
 * the clock, logs a player in and gives working answers for reading and writing, so a test
 * replaces only the answer it is about. Fetch has to come before a test relies on stored values,
 * because writes are dropped until a read has succeeded. After that, a write changes the local
 * copy at once and its upload follows while the host steps.
 */
using Trailvex.Client.Host;
using Trailvex.Client.Player;

namespace Trailvex.Client.Tests;

public sealed class UserDataTests : IDisposable
{
    private const string Update = "UpdateUserData";

    private readonly PlayerGame game = new();

    public UserDataTests()
    {
        // The clock stands at 15:30 UTC; the step count cases below are past or future relative to
        // it.
        game.Host.UtcNow = new(2026, 5, 4, 15, 30, 0, TimeSpan.Zero);
        game.LogIn();
        game.Backend.Answer("GetUserData", new GetUserDataResult()).Answer(Update, new UpdateUserDataResult());
    }

    private PlayerCustomDataController Data => game.UserData;

    public void Dispose() => game.Dispose();

    [Fact]
    public void Nothing_is_written_before_it_was_read()
    {
        // The setter doesn't throw before the first read, it just has no effect; SetupCollections
        // does throw.
        Data.EnableIndoorMode = true;
        game.Host.Step();

        Assert.Equal((false, "", DateTime.MinValue), (Data.EnableIndoorMode, Data.LastMatchID, Data.LastMatchEstimatedEndTimestamp));
        Assert.Equal(0, game.Backend.CountOf(Update));
        Assert.Throws<UnhandledGameStateException>(Data.SetupCollections);
    }

    [Fact]
    public void Writes_apply_locally_at_once_and_are_uploaded_one_at_a_time()
    {
        Fetch();
        var hold = new TaskCompletionSource();
        // The held answer keeps the first upload under way, so the second write shows locally
        // while its upload has to wait.
        game.Backend.Hold = hold.Task;
        Data.LastMatchID = "match";
        Data.EnableIndoorMode = true;
        game.Host.Step(frames: 3);

        Assert.Equal(("match", true, 1), (Data.LastMatchID, Data.EnableIndoorMode, game.Backend.CountOf(Update)));
        hold.SetResult();
        game.Host.StepUntil(() => game.Backend.CountOf(Update) == 2);
        Assert.Equal("True", game.Backend.RequestOf<UpdateUserDataRequest>(Update).Data!["EnableIndoorMode"]);
    }

    [Fact]
    public void A_busy_backend_is_asked_again_as_it_says()
    {
        Fetch();
        var times = new List<double>();
        game.Backend.Answer<UpdateUserDataRequest>(Update, _ =>
        {
            times.Add(Time.SinceStart);
            return times.Count switch
            {
                1 => new PlayFabError { Error = PlayFabErrorCode.ServiceUnavailable },
                2 => new PlayFabError { Error = PlayFabErrorCode.DataUpdateRateExceeded, RetryAfterSeconds = 7 },
                3 => new PlayFabError { Error = PlayFabErrorCode.DataUpdateRateExceeded },
                _ => new UpdateUserDataResult(),
            };
        });

        var update = Data.UpdateUserData("LastMatchID", "match");
        game.Host.Step(1, 20);

        Assert.True(update.IsCompleted);
        // The gaps are 2, 7 and 4 seconds. The client's own wait goes from 2 to 4, and the 7 that
        // the backend asked for replaces one wait without moving that series on.
        Assert.Equal([2, 7, 4], times.Zip(times.Skip(1), (earlier, later) => later - earlier));
    }

    [Theory]
    [InlineData("ada", 1)]
    [InlineData("eve", 0)]
    [InlineData(null, 0)]
    public void A_pending_write_is_retried_only_for_the_same_player(string? nextPlayer, int updates)
    {
        Fetch();
        game.Backend.Refuse(Update, PlayFabErrorCode.ServiceUnavailable);
        Data.LastMatchID = "ada's match";
        game.Host.Run(game.Session.LogoutAsync(unbindDeviceId: false));
        // The refused write has to survive both the logout and this disposal to be sent again
        // later.
        game.Host.Run(Data.Dispose());
        game.Backend.Answer(Update, new UpdateUserDataResult());
        // Clears the refused tries, so that only uploads after the change of player are counted.
        game.Backend.Calls.Clear();

        if (nextPlayer != null)
            game.LogIn(nextPlayer);
        game.Host.Step(10, 5);

        Assert.Equal(updates, game.Backend.CountOf(Update));
    }

    /// <summary>
    /// A sample from today that isn't in the future is kept, with its half second in the second
    /// row. Yesterday's, one from 16:00, an unreadable one and a missing one fall back to today's
    /// midnight.
    /// </summary>
    [Theory]
    [InlineData("20260504120000", "20260504120000")]
    [InlineData("202605041200005", "202605041200005")]
    [InlineData("20260503235959", "20260504")]
    [InlineData("20260504160000", "20260504")]
    [InlineData("at noon", "20260504")]
    [InlineData(null, "20260504")]
    public void Steps_are_counted_from_midnight_or_the_last_sample(string? stored, string expected)
    {
        Fetch(("LastRegisteredStepCountTimestamp", stored));

        // PadRight turns a bare day into midnight with 14 digits. FFFFFFF leaves out trailing
        // zeros, so whole seconds add nothing and half a second adds "5".
        Assert.Equal(expected.PadRight(14, '0'), $"{Data.LastRegisteredStepCountTimestamp:yyyyMMddHHmmssFFFFFFF}");
        Assert.Equal(DateTimeKind.Utc, Data.LastRegisteredStepCountTimestamp.Kind);
    }

    [Fact]
    public void Times_are_stored_in_utc_as_short_as_they_are()
    {
        Fetch();
        Data.LastMatchEstimatedEndTimestamp = new(2026, 5, 4, 16, 0, 0, 500, DateTimeKind.Utc);

        Assert.Equal("202605041600005", Data.GetCurrentUserData("LastMatchEstimatedEndTimestamp"));
        Assert.Equal(new(2026, 5, 4, 16, 0, 0, 500, DateTimeKind.Utc), Data.LastMatchEstimatedEndTimestamp);
    }

    [Fact]
    public void A_flag_that_is_not_a_boolean_throws()
    {
        // Parsing trims spaces and ignores case, so " true " is valid. "yes" fails only when the
        // property is read, not during the fetch.
        Fetch(("MapBasicTutorialSeen", " true "), ("MapPulsesTutorialSeen", "yes"));

        Assert.True(Data.MapBasicTutorialSeen);
        Assert.Throws<FormatException>(() => Data.MapPulsesTutorialSeen);
    }

    /// <summary>
    /// Broken JSON, a JSON null and a missing entry all have to give an empty history instead of an
    /// exception or null.
    /// </summary>
    [Theory]
    [InlineData("""{"lamp":{"amount":2,"version":3}}""", 1)]
    [InlineData("{\"lamp\":", 0)]
    [InlineData("null", 0)]
    [InlineData(null, 0)]
    public void An_unreadable_purchase_history_keeps_nobody_out(string? stored, int entries)
    {
        Fetch(("StorePurchaseHistory", stored), ("CompletedTutorials", ",unknown"));

        Data.SetupCollections();

        Assert.Equal(entries, Data.StorePurchaseHistory!.Count);
        Assert.All(Data.StorePurchaseHistory.Values, details => Assert.Equal((2, 3u), (details.amount, details.version)));
        // Both the empty name before the comma and the unknown one are dropped.
        Assert.Empty(Data.CompletedTutorials!);
    }

    private void Fetch(params (string Key, string? Value)[] stored)
    {
        // A null value leaves the key out altogether, as for a player who never stored it.
        var data = stored.Where(entry => entry.Value != null).ToDictionary(entry => entry.Key, entry => new UserDataRecord { Value = entry.Value });
        game.Backend.Answer("GetUserData", new GetUserDataResult { Data = data });
        game.Host.Run(Data.GetUserData());
    }
}
