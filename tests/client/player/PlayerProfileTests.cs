/*
 * Checks how PlayerController caches, shares and refreshes the player's profile, and how levels,
 * pace settings and the feedback form build on it. The scripted lookup numbers its answers, so an
 * asserted value reveals which lookup it came from: answer n has level n, a pace of 8 + n and 3 +
 * n completed missions. Cache times are tested by stepping the host's clock, and call counts show
 * whether the cache or the backend was used.
 */
using Trailvex.Client.Datastore;
using Trailvex.Client.Host;
using Trailvex.Client.Player;
using Trailvex.Client.Run;

namespace Trailvex.Client.Tests;

public sealed class PlayerProfileTests : IDisposable
{
    private const string Lookup = "LookupPlayerProfile";

    private readonly PlayerGame game = new();
    /// <summary>
    /// Number of lookups answered so far. A test may set it beforehand to choose the values of the
    /// next answer.
    /// </summary>
    private int answers;

    public PlayerProfileTests()
    {
        game.WithContent().LogIn();
        // Each response has a higher level than the last, and only the parts that were requested.
        game.Backend.Answer<LookupPlayerProfileRequest>(Lookup, request => new LookupPlayerProfileResponse
        {
            PlayerLevel = ++answers,
            PlayerSettings = request.IncludeSettings ? new() { BaselinePaceKmh = 8 + answers } : null,
            PlayerStatistics = request.IncludeBasicStatistics ? new() { MissionsCompleted = new() { All = 3 + answers } } : null,
            AdditionalPlayerStatistics = (request.IncludeAdditionalStatistics ?? []).ToDictionary(id => id, _ => new PlayerStatisticDetail { All = answers }),
        });
    }

    private PlayerController Player => game.Player;
    private int Lookups => game.Backend.CountOf(Lookup);

    public void Dispose() => game.Dispose();

    [Fact]
    public void Each_part_is_kept_for_a_quarter_of_an_hour()
    {
        // Level and experience read as -1 until a lookup has succeeded.
        Assert.Equal((-1, -1, null), (Player.LocalPlayerLevel, Player.LocalPlayerExp, Player.PlayerSettings));
        game.Host.Run(Player.LookupLocalPlayerProfile(includeSettings: true));
        Assert.Equal(9, DataStore.Get<PaceValue>(DataPaths.PlayerBaselinePace).KilometersPerHour);

        // After 14 minutes the settings are still within their 15, so no call is made.
        game.Host.Step(14 * 60);
        game.Host.Run(Player.RefreshLocalPlayerSettings(ignoreCache: false));
        Assert.Equal(1, Lookups);

        // Fetching another part also returns the level, which restarts the level's cache time.
        game.Host.Run(Player.LookupLocalPlayerProfile(includeBasicStatistics: true));
        Assert.Equal((2, 2, 9), (Lookups, Player.LocalPlayerLevel, Player.PlayerSettings!.BaselinePaceKmh));

        // The settings are now 15 minutes old and expire, while the level was renewed one minute
        // ago. The level is thus served from the cache, and the settings come from the third
        // answer: 8 + 3 = 11.
        game.Host.Step(60);
        game.Host.Run(Player.LookupLocalPlayerLevelAndExp());
        Assert.Equal(2, Lookups);
        game.Host.Run(Player.RefreshLocalPlayerSettings(ignoreCache: false));
        Assert.Equal((3, 11), (Lookups, Player.PlayerSettings!.BaselinePaceKmh));
    }

    [Fact]
    public void Callers_share_a_lookup_and_a_refusal_changes_nothing()
    {
        var hold = new TaskCompletionSource();
        // With the answer held back, the second caller arrives while the first lookup is still
        // running and joins it.
        game.Backend.Hold = hold.Task;
        var first = Player.LookupLocalPlayerProfile(includeSettings: true);
        var second = Player.LookupLocalPlayerProfile(includeSettings: true);
        hold.SetResult();
        Assert.Same(game.Host.Run(first), game.Host.Run(second));
        Assert.Equal(1, Lookups);

        game.Backend.Refuse(Lookup, PlayFabErrorCode.ContentNotFound);
        // Even with the cache ignored, a refused lookup does not throw: it returns the response
        // cached earlier, and the level stays at 1.
        Assert.Same(game.Host.Run(first), game.Host.Run(Player.LookupLocalPlayerProfile(ignoreCache: true)));
        Assert.Equal(1, Player.LocalPlayerLevel);
    }

    [Fact]
    public void Each_additional_statistic_is_cached_separately()
    {
        string[] ids = [Guid.NewGuid().ToString(), Guid.NewGuid().ToString()];
        game.Host.Run(Player.LookupLocalPlayerProfile(includeAdditionalStatistics: [ids[0]]));
        game.Host.Run(Player.LookupLocalPlayerProfile(includeAdditionalStatistics: [ids[1]]));
        // Both ids were fetched by separate calls, so the combined request needs no third lookup.
        // The values 1 and 2 show that the second answer was merged into the first and did not
        // replace it.
        game.Host.Run(Player.LookupLocalPlayerProfile(includeAdditionalStatistics: [.. ids]));

        Assert.Equal(2, Lookups);
        Assert.Equal([1, 2], ids.Select(id => Player.CachedLocalPlayerProfileResponse!.AdditionalPlayerStatistics[id].All));

        // Resetting the cache, as for another player, drops the statistics however recent they are.
        Player.ResetLocalCache();
        game.Host.Run(Player.LookupLocalPlayerProfile());
        game.Host.Run(Player.LookupLocalPlayerProfile(includeAdditionalStatistics: [ids[0]]));
        // After the reset, the plain lookup is the third and brings no statistics, so asking for
        // the id takes a fourth.
        Assert.Equal(4, Lookups);
    }

    [Fact]
    public void The_best_gear_is_fetched_again_once_the_inventory_has_changed()
    {
        game.Host.Run(Player.LookupLocalPlayerProfile(includeTopGear: true));
        // The scripted answer contains no top gear, yet this call is served from the cache: what
        // counts is that the part was requested, not that it had a value.
        game.Host.Run(Player.LookupLocalPlayerProfile(includeTopGear: true));
        Assert.Equal(1, Lookups);

        game.Host.Run(Player.RefreshLocalPlayerInventory()); // as after an upgrade
        game.Host.Run(Player.LookupLocalPlayerProfile(includeTopGear: true));
        // The inventory refresh is itself a lookup, so the three are the first fetch, the refresh
        // and the new fetch of the best gear.
        Assert.Equal(3, Lookups);
    }

    /// <summary>
    /// The lookup in the middle renews the basic statistics alone, which leaves the additional one
    /// older. The next opening therefore fetches both in lookup 3, and the last one finds them
    /// equally fresh and makes no call.
    /// </summary>
    [Fact]
    public void Additional_statistics_are_never_older_than_the_basic_ones()
    {
        var id = Guid.NewGuid().ToString();
        OpenProfile();
        game.Host.Run(Player.LookupLocalPlayerProfile(includeBasicStatistics: true, ignoreCache: true)); // as after a run
        OpenProfile();
        OpenProfile();

        Assert.Equal((3, 3), (Lookups, Player.CachedLocalPlayerProfileResponse!.AdditionalPlayerStatistics[id].All));

        void OpenProfile() => game.Host.Run(Player.LookupLocalPlayerProfile(includeBasicStatistics: true, includeAdditionalStatistics: [id]));
    }

    [Fact]
    public void The_account_is_fetched_one_call_at_a_time_and_a_failure_is_its_own()
    {
        var hold = new TaskCompletionSource();
        game.Backend.Hold = hold.Task;
        game.Backend.Refuse("GetPlayerProfile", PlayFabErrorCode.ContentNotFound);
        var first = Player.GetPlayfabPlayerProfile(retryOnDoesNotExist: false);
        var second = Player.GetPlayfabPlayerProfile(retryOnDoesNotExist: false);
        // The second call has been made but waits its turn, so the backend has seen a single
        // request.
        Assert.Equal(1, game.Backend.CountOf("GetPlayerProfile"));

        Player.ProfileUpdated += () => game.Backend.Hold = null;
        hold.SetResult();
        Assert.Throws<RequestErrorException>(() => game.Host.Run(first));
        game.Backend.Answer("GetPlayerProfile", new GetPlayerProfileResult { PlayerProfile = new() { DisplayName = "Ada" } });
        var third = Player.GetPlayfabPlayerProfile(retryOnDoesNotExist: false);

        // The second caller gets the refusal of its own call, although the third has been started
        // since and succeeds.
        Assert.Throws<RequestErrorException>(() => game.Host.Run(second));
        Assert.Same(Player.PlayerProfile, game.Host.Run(third).PlayerProfile);
    }

    /// <summary>
    /// A refusal is reported as null and not as an exception, whichever of the two codes it has.
    /// </summary>
    [Theory]
    [InlineData(PlayFabErrorCode.InvalidItemProperties)]
    [InlineData(PlayFabErrorCode.LimitNotAnUpgradeOption)]
    [InlineData(null)]
    public void Levels_rise_when_the_backend_agrees(PlayFabErrorCode? refusal)
    {
        game.Host.Run(Player.LookupLocalPlayerLevelAndExp());
        if (refusal is { } code)
            game.Backend.Refuse("UpgradePlayerLevel", code);
        else
            game.Backend.Answer("UpgradePlayerLevel", new PlayerLevelUpResponse { NewPlayerLevel = 5, NewPlayerExp = 40 });

        var answer = game.Host.Run(Player.UpgradePlayerLevel());

        Assert.Equal(refusal == null, answer != null);
        // On success the numbers come straight from the upgrade's answer; another lookup would
        // have given level 2. After a refusal, level 1 and experience 0 from the first lookup
        // remain.
        Assert.Equal(refusal == null ? (5, 40) : (1, 0), (Player.LocalPlayerLevel, Player.LocalPlayerExp));
    }

    /// <summary>
    /// Levels count from 1, so the highest level equals the number of entries. There is no step
    /// beyond it, and the experience still needed is 0.
    /// </summary>
    [Fact]
    public void The_maximum_level_requires_no_experience()
    {
        var levels = Player.GetMaxPlayerLevel();

        Assert.Equal(Player.LevelUpConfig!.LevelingEntries.Count, levels);
        Assert.Equal((300, 0), (Player.GetExperienceToNextLevel(1), Player.GetExperienceToNextLevel(levels)));
        Assert.NotEmpty(PlayerController.GetRewardsForNextLevel(1));
    }

    [Fact]
    public void A_new_pace_is_stored_and_a_refusal_is_told()
    {
        game.Host.Run(GameMaster.Instance.Take([new PaceConfigurationController()]));
        game.Host.Run(Player.RefreshLocalPlayerSettings(ignoreCache: true));
        // Echoes the request. The slow and fast paces must be present in it, although the caller
        // passes a baseline alone; the pace configuration taken in above is there for deriving
        // them.
        game.Backend.Answer<UpdatePlayerProfileSettingsRequest>("UpdatePlayerSettings", request => new PlayerProfileSettingsDetail
        {
            BaselinePaceKmh = request.BaselinePaceKmh!.Value,
            FastPaceKmh = request.FastPaceKmh!.Value,
            SlowPaceKmh = request.SlowPaceKmh!.Value,
        });

        var settings = game.Host.Run(Player.UpdatePlayerPaceSettings(PaceValue.FromKilometersPerHour(10)));

        Assert.Same(Player.PlayerSettings, settings);
        Assert.True(settings!.SlowPaceKmh < 10 && settings.FastPaceKmh > 10);
        Assert.Equal(10, DataStore.Get<PaceValue>(DataPaths.PlayerBaselinePace).KilometersPerHour);
        // An update without any settings returns the current ones.
        Assert.Same(settings, game.Host.Run(Player.UpdatePlayerSettings(null)));

        game.Backend.Refuse("UpdatePlayerSettings", PlayFabErrorCode.InvalidParams);
        Assert.Null(game.Host.Run(Player.UpdatePlayerSettings(new() { BaselinePaceKmh = 99 })));
        Assert.Same(settings, Player.PlayerSettings);
    }

    /// <summary>
    /// The form for experienced players requires both five completed missions and an account at
    /// least five days old. An unknown creation date counts as new.
    /// </summary>
    [Theory]
    [InlineData(4, 100, "first-runs")]
    [InlineData(5, 4, "first-runs")]
    [InlineData(5, null, "first-runs")]
    [InlineData(5, 5, "runs")]
    public void The_feedback_form_depends_on_missions_completed_and_account_age(int missions, int? daysSinceTheFirst, string form)
    {
        // The lookup adds one before it answers with 3 + answers missions, so starting from
        // missions - 4 yields the wanted number: for 5 missions it starts at 1, becomes 2 and
        // gives 3 + 2 = 5.
        answers = missions - 4;
        // Uses the host's clock, so an age of exactly five days stays on the boundary however long
        // the test takes.
        Player.PlayerProfile = new() { Created = daysSinceTheFirst is { } days ? Time.UtcNow.UtcDateTime.AddDays(-days) : null };

        game.Host.Run(Player.OpenFeedbackUrl());

        Assert.EndsWith("/" + form, Assert.Single(game.Host.Opened));
    }
}
