using Trailvex.Client.Missions;
using Trailvex.Client.Player;

namespace Trailvex.Client.Tests;

public sealed class MissionAreasTests : IDisposable
{
    private readonly RunGame game = new();
    private readonly List<(string When, int Count, bool IsOurs)> heard = [];

    public MissionAreasTests()
    {
        Areas.MissionAreasExpired = (areas, isOurs) => heard.Add(("expired", areas.Count, isOurs));
        Areas.MissionAreasUpdated = (areas, isOurs) => heard.Add(("updated", areas.Count, isOurs));
        PlayerController.Instance.CachedLocalPlayerProfileResponse!.PlayerLevel = 2;
    }

    private static MissionAreasController Areas => MissionAreasController.Instance;

    public void Dispose() => game.Dispose();

    /// <summary>The player is level 2, too low for Night Pines.</summary>
    [Theory]
    [InlineData("OldWeirLoop", "OldWeirLoop")]
    [InlineData("NightPines", "MillLane")]
    [InlineData("DoorstepDash", "MillLane")]
    [InlineData("FirstLight", "FirstLight")]
    [InlineData(null, "MillLane")]
    public void The_next_run_goes_where_the_player_wants_if_the_road_is_open(string? selected, string expected)
    {
        Fetch(("NightPines", 1), ("MillLane", 1), ("OldWeirLoop", 1));
        PlayerCustomDataController.Instance.SelectedMissionArea = selected == null ? null : Area(selected);

        Assert.Equal(expected, Areas.CurrentMissionArea!.Name);
    }

    [Fact]
    public void A_party_runs_where_its_leader_wants()
    {
        RunGame.Receive(new PartyDetail { PartyCode = "KRMTQF", MissionAreaId = Area("HighgateClimb").Id });
        Assert.Equal("HighgateClimb", Areas.CurrentMissionArea!.Name);
    }

    [Fact]
    public void The_schedule_is_fetched_anew_as_soon_as_its_first_mission_ends()
    {
        Fetch(("MillLane", 2), ("OldWeirLoop", 1));
        Schedule(("MillLane", 2), ("FerryMeadows", 9));
        game.Host.Step(3500);
        Assert.Empty(heard);

        game.Host.Step(101);
        Assert.Equal([("expired", 2, false), ("updated", 2, false)], heard);

        heard.Clear();
        Schedule(("FerryMeadows", 9));
        game.Host.Step(3600);
        Assert.Equal([("expired", 2, true), ("updated", 1, true)], heard);
    }

    [Fact]
    public void A_phone_whose_clock_is_ahead_announces_a_rotation_once()
    {
        Fetch(("MillLane", 1));
        game.Host.Step(3601);
        game.Host.Step(1, 25); // the backend still offers the old missions
        Assert.Equal("expired updated updated", string.Join(' ', heard.Select(call => call.When).Take(3)));
        Assert.Single(heard, call => call.When == "expired");
    }

    [Fact]
    public void A_level_opens_its_missions_once_each()
    {
        var missions = MissionAreasController.GetMissionsForNextLevel(1, filterForDupes: true);
        Assert.Contains(Area("OldWeirLoop"), missions);
        Assert.Equal(missions.Count, missions.DistinctBy(area => area.Title).Count());
        Assert.All(missions, area => Assert.Equal(2u, area.RequiredPlayerLevel));
        Assert.Equal(missions[^1], MissionAreasController.CreateMissionStackFromList(missions).Peek());
    }

    private static MissionArea Area(string name) => Assets.Get<MissionArea>("areas/" + name);

    /// <summary>Makes the backend offer these mission areas, each for the given number of hours from now.</summary>
    private void Schedule(params (string Area, int Hours)[] areas) => game.Backend.Answer("ListCurrentMissionAreas", new MissionAreaSchedule
    {
        CurrentMissionAreas =
        [
            .. areas.Select(entry =>
                new MissionAreaScheduleEntry { MissionAreaId = Area(entry.Area).Id, NextRefreshTimeUtc = Time.UtcNow.AddHours(entry.Hours) }),
        ],
    });

    private void Fetch(params (string Area, int Hours)[] areas)
    {
        Schedule(areas);
        game.Host.Run(Areas.ListCurrentMissionAreas());
    }
}
