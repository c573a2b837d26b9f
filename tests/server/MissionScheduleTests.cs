/*
 * Checks the mission area schedule by moving the service's clock and reading the current entries
 * through Shown, keyed by slot id. One test steps over many area changes and a restart, the other
 * looks at the moments around a single change. Each test starts its own TestService and moves only
 * that clock.
 */
namespace Trailvex.Server.Tests;

public sealed class MissionScheduleTests
{
    [Fact]
    public async Task Areas_take_turns_and_the_end_always_lies_ahead()
    {
        await using var service = await TestService.Start();
        var before = Shown(service);
        Assert.Equal([6, 12, 24 + 8, 24 + 16], before.Values.Select(entry => (entry.NextRefreshTimeUtc - service.Clock.GetUtcNow()).TotalHours).Order());

        // The pauses add up: after 1 and 5 hours the clock stands exactly on the first end, at 6,
        // and that slot must already show a later one.
        foreach (var pause in new[] { 1, 5, 7, 24, 100, 1000, 30_000 })
        {
            service.Clock.Advance(TimeSpan.FromHours(pause));
            var after = Shown(service);

            Assert.All(after.Values, entry => Assert.True(entry.NextRefreshTimeUtc > service.Clock.GetUtcNow()));
            Assert.Equal(4, after.Values.Select(entry => entry.MissionAreaId).Distinct().Count());
            before = after;
        }

        await service.Restart();
        Assert.Equal(before.Values.Select(entry => entry.MissionAreaId), Shown(service).Values.Select(entry => entry.MissionAreaId));
    }

    [Fact]
    public async Task An_area_that_has_just_gone_is_still_open_for_ten_minutes()
    {
        await using var service = await TestService.Start();
        var (slot, entry) = Shown(service).MinBy(shown => shown.Value.NextRefreshTimeUtc);
        var area = entry.MissionArea!;

        service.Clock.MoveTo(entry.NextRefreshTimeUtc);
        Assert.NotEqual(area.Id, Shown(service)[slot].MissionAreaId);
        Assert.True(service.World.Missions.IsOpen(area, 1));
        Assert.False(service.World.Missions.IsOpen(area, 0));

        // Exactly ten minutes after the end the area is closed; the last instant no longer counts.
        service.Clock.Advance(TimeSpan.FromMinutes(10));
        Assert.False(service.World.Missions.IsOpen(area, 1));
    }

    private static Dictionary<string, MissionAreaScheduleEntry> Shown(TestService service) =>
        service.World.Missions.Current().CurrentMissionAreas!.ToDictionary(entry => entry.MissionAreaScheduleSlotId!);
}
