/*
 * Checks that a service which once ran with its clock five years ahead recovers when it restarts
 * at the right time. One player travels, acts and saves in the wrong future; the clock then goes
 * back, and the test looks at events, missions, the map, saved progress and repeated requests. The
 * order of clock moves, restarts and logins is the scenario itself.
 */
namespace Trailvex.Server.Tests;

public sealed class ClockTests
{
    /// <summary>A computer's clock can be years ahead for a while, for example with an empty battery.</summary>
    [Fact]
    public async Task After_a_start_with_a_clock_that_was_years_ahead_the_game_goes_on_today()
    {
        await using var service = await TestService.Start();
        var seeds = service.World.Content.All<StatisticDefinition>().Single(statistic => statistic.Name == "LanternSeeds");
        var today = service.Clock.GetUtcNow();
        var ada = await service.NewPlayer();
        await Travel();

        service.Clock.MoveTo(today.AddYears(5));
        await service.Restart();
        await ada.LogIn();
        await ada.Call<GetGameEventsResponse>("GetGameEvents", new GetGameEventsRequest());
        await ada.Call<MissionAreaSchedule>("ListCurrentMissionAreas");
        var map = await Travel();
        await ada.Live(player =>
        {
            player.AddStatistic(seeds, 40);
            return FrameTask.CompletedTask;
        });
        // Fifty writes with different request ids leave plenty of records from the future behind
        // before the clock goes back.
        for (var i = 0; i < 50; i++)
            await ada.Call<PlayerProfileSettingsDetail>(
                "UpdatePlayerSettings", new UpdatePlayerProfileSettingsRequest { NumRunsSincePaceCalibration = i }, $"{i}");

        service.Clock.MoveTo(today);
        await service.Restart();
        await ada.LogIn();

        var events = (await ada.Call<GetGameEventsResponse>("GetGameEvents", new GetGameEventsRequest())).GameEvents;
        Assert.Equal(5, events.Count);
        // Today must lie inside each event's window, so an event left over from five years ahead
        // would fail here.
        Assert.All(events, gameEvent => Assert.InRange(today, gameEvent.StartTimeUtc, gameEvent.EndTimeUtc));
        var missions = (await ada.Call<MissionAreaSchedule>("ListCurrentMissionAreas")).CurrentMissionAreas!;
        Assert.All(missions, mission => Assert.InRange(mission.NextRefreshTimeUtc, today, today.AddDays(2)));

        var sameMap = await Travel();
        // The map stays the same one but its end is moved: a map that ran for three days in the
        // future must now end three days from today.
        Assert.Equal((map.InstanceId, today + (map.EndTime - map.StartTime)), (sameMap.InstanceId, sameMap.EndTime));
        // Exactly at the end a new map is due, and it must then survive a restart.
        service.Clock.MoveTo(sameMap.EndTime);
        await ada.LogIn();
        var next = await Travel();
        await service.Restart();
        Assert.Equal(next.InstanceId, (await Travel()).InstanceId);

        Assert.Equal(40, await ada.Look(player => player.GetCurrentStatisticValue(seeds)));
        await ada.Live(player => player.RewardPlayerExp(1000, ""));
        // The same request id is sent twice, and both answers must say level 2. Neither a second
        // level-up nor a refusal is acceptable.
        for (var i = 0; i < 2; i++)
            Assert.Equal(2, (await ada.Call<PlayerLevelUpResponse>("UpgradePlayerLevel", requestId: "repeated")).NewPlayerLevel);

        async Task<SingleplayerPathroverMapDetail> Travel() =>
            (await ada.Call<GetCurrentSingleplayerMapResponse>("TravelToMap", new TravelToMapRequest())).MapDetail!;
    }
}
