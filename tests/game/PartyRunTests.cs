/*
 * Takes two players from forming a party through a shared run to their rewards, with one of them
 * dropping out on the way. Both phones talk to one GameService and share one ServiceClock, which
 * only PlayUntil moves forward. Each stage is therefore a condition that PlayUntil waits for
 * before the next action is taken. At the end the rewards told to each client are compared with
 * those the service recorded.
 */
using Trailvex.Server;
using Trailvex.Server.Tests;

namespace Trailvex.Game.Tests;

/// <summary>Two game instances run together through one service.</summary>
public sealed class PartyRunTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("trailvex-party-").FullName;
    private readonly ServiceClock clock = new();
    private readonly GameService service;
    private readonly GamePhone ada;
    /// <summary>
    /// Calls on this phone are bound at run time, where the names of tuple elements are not known.
    /// That is why its Look results are read as Item1, Item2 and Item3, which stand for Pace,
    /// Distance and Skill, and why values are cast before they are compared.
    /// </summary>
    private readonly dynamic ben;

    public PartyRunTests()
    {
        var options = new GameServiceOptions { DataFolder = folder, ContentFolder = RepositoryContent.Folder, Time = clock, Seed = TestDefaults.Seed };
        service = Task.Run(() => GameService.StartAsync(options)).GetAwaiter().GetResult();
        ada = new(service.Address, options.TitleId, clock.GetUtcNow());
        ben = new SecondProgram().StartPhone(service.Address, options.TitleId, clock.GetUtcNow());
    }

    public void Dispose()
    {
        // The phones go first, while the service they are connected to still runs. The folder goes
        // last, since the service keeps its data there.
        ben.Dispose();
        ada.Dispose();
        Task.Run(async () => await service.DisposeAsync()).Wait();
        Directory.Delete(folder, recursive: true);
    }

    [Fact]
    public void Friends_run_together_from_the_party_to_the_rewards()
    {
        string adasId = ada.PlayerId, bensId = ben.PlayerId;
        ben.JoinParty(ada.StartParty());
        PlayUntil(() => ada.PartySize == 2 && ben.PartySize == 2);

        ben.SetReady();
        ada.SetReady();
        PlayUntil(() => ada.Match != null && ben.Match != null);
        Assert.Equal(ada.Match, (string)ben.Match);
        ada.EnterMatch();
        ben.EnterMatch();
        ada.Speed = 12;
        ben.Speed = 8;
        PlayUntil(() => ada.IsRunning && ben.IsRunning);

        PlayUntil(() => ada.Look(bensId).Distance > 0.05 && ben.Look(adasId).Item2 > 0.05);
        // Both clients must agree on both runners: speed 12 shows as Fast and speed 8 as Normal,
        // on the runner's own phone and on the friend's.
        Assert.Equal(("Fast", "Normal"), (ada.Look(adasId).Pace, ada.Look(bensId).Pace));
        Assert.Equal(("Fast", "Normal"), ((string)ben.Look(adasId).Item1, (string)ben.Look(bensId).Item1));
        PlayUntil(() => ada.Look(bensId).Skill != null && ben.Look(adasId).Item3 != null);
        PlayUntil(() => ada.TeamHealth == ben.TeamHealth && ada.TeamHealth > 0);

        // Remembered before the drop, so that the check after Rejoin demands new distance and is
        // not met by what had been run already.
        var before = ada.Look(bensId).Distance;
        ben.DropOut();
        PlayUntil(() => ada.Look(bensId).Pace == null);
        ben.Rejoin();
        PlayUntil(() => ada.Look(bensId).Distance > before + 0.02f && ben.IsRunning);

        PlayUntil(() => !ada.IsRunning && !ben.IsRunning, 900);
        AssertRewarded(adasId, ada.Match!, ada.Rewards);
        AssertRewarded(bensId, ada.Match!, (string[])ben.Rewards);
    }

    /// <summary>Asserts that the service granted the rewards that the client was told of, and that settling again grants nothing more.</summary>
    private void AssertRewarded(string player, string match, string[] told)
    {
        Assert.NotEmpty(told);
        // The second round settles the same match again. An equal list both times shows that
        // settling can be repeated.
        for (var i = 0; i < 2; i++)
        {
            Task.Run(() => service.World.Matches.Settle(player)).Wait();
            var given = Task.Run(() => service.World.Players.Use(player, call => call.Player.GetRunRewardsForMatch(match))).GetAwaiter().GetResult();
            Assert.Equal(told, GamePhone.Describe(given));
        }
    }

    private void PlayUntil(Func<bool> test, int limitSeconds = 120)
    {
        // The condition is tested before a second is played, so one that already holds costs no
        // time. With a limit of 120, the assertion fails after 120 played seconds. The clock moves
        // before the phones, so both play the same second.
        for (var second = 0; !test(); second++)
        {
            Assert.True(second < limitSeconds, $"What the test waits for has not come true within {limitSeconds} s.");
            clock.Advance(TimeSpan.FromSeconds(1));
            ada.PlaySecond();
            ben.PlaySecond();
        }
    }
}
