/*
 * Takes a simulated player through a whole match, alone or as the leader of a party. Both ways of
 * running get a match id from the service and end in Play, which connects the team, waits out the
 * lobby and feeds positions until the player's own connection has an end result. Time passes only
 * when Play advances the service's clock, so a long run takes far less real time.
 */
namespace Trailvex.Server.Tests;

// Plays real matches, with one GPS fix a second.
internal sealed partial class SimulatedPlayer
{
    /// <summary>
    /// Counted on the simulated clock: after 2700 fixes without an end, Play gives up.
    /// </summary>
    private static readonly TimeSpan longestRun = TimeSpan.FromMinutes(45);

    /// <summary>The longest open area that fits into the minutes and suits the player's and the gear's level.</summary>
    public async Task<MissionArea?> ChooseArea(int minutes, Gear gear)
    {
        var (level, gearLevel) = (await Level(), await LevelOf(gear));
        // Gear may be one level short: level 3 still admits areas recommended for level 4. The
        // result is null when nothing fits.
        return (await phone.Call<MissionAreaSchedule>("ListCurrentMissionAreas")).CurrentMissionAreas!.Select(entry => entry.MissionArea!)
            .Where(area => area.RequiredPlayerLevel <= level && area.RecommendedGearLevel <= gearLevel + 1 && area.Minutes <= minutes)
            .MaxBy(area => area.Minutes);
    }

    public async Task<GameEndDetail> Run(MissionArea area)
    {
        var request = new JoinMatchRequest { RunType = ScheduledRunType.BATTLE, Nickname = Nickname.Default, MissionAreaId = area.Id };
        return await Play((await phone.Call<JoinMatchResponse>("JoinMatch", request)).MatchId!, [phone]);
    }

    /// <summary>Runs as the leader of a party.</summary>
    public async Task<GameEndDetail> Run(MissionArea area, TestPlayer[] friends)
    {
        var code = (await phone.Call<PartyDetailsResponse>("StartNewParty", new StartNewPartyRequest { MissionAreaId = area.Id })).PartyCode!;
        TestPlayer[] team = [phone, .. friends];
        // The party code serves as the room here; the match has a room of its own, which Play
        // joins by the match id.
        var members = await Connect(team, code);
        foreach (var member in members)
            await member.Command<SuccessVoid>(new SetReadyStatus { Ready = true });
        // The leader is first in the team and Connect keeps that order, so this is the leader's
        // connection.
        var match = (await members[0].Get<PartyMatchmakingUpdateDetail>()).Result!.MatchId!;
        members.ForEach(member => member.Dispose());
        return await Play(match, team);
    }

    /// <summary>Of three minutes, one and a half at baseline pace, one fast and a half slow: 9.9 km/h on average.</summary>
    private static float SpeedAt(int second) => (second % 180) switch
    {
        < 45 or (>= 75 and < 120) => 9.3f,
        < 150 => 12.5f,
        _ => 6.5f,
    };

    /// <summary>
    /// The connections belong to the caller, who disposes them.
    /// </summary>
    private async Task<List<TestConnection>> Connect(TestPlayer[] team, string room)
    {
        var connections = new List<TestConnection>();
        foreach (var player in team)
            connections.Add(await TestConnection.Open(service, player, room));
        return connections;
    }

    private async Task<GameEndDetail> Play(string match, TestPlayer[] team)
    {
        var runners = (await Connect(team, match)).ConvertAll(connection => (Connection: connection, Track: new TestTrack()));
        var own = runners[0].Connection;
        while (!own.Received.Exists(record => record is LobbyEndDetail))
        {
            // The lobby runs on the service's clock, so it ends only if the clock is moved;
            // CatchUp then lets the connection see what that caused.
            service.Clock.Advance(TimeSpan.FromSeconds(0.5));
            await own.CatchUp();
        }
        foreach (var (connection, _) in runners)
            await connection.Command<MotionTrackerInitializeResult>(new MotionTrackerInitializeCommand(null, null, (string?)null));

        for (var second = 0; second < longestRun.TotalSeconds; second++)
        {
            runners.ForEach(runner => runner.Connection.Forget());
            // The clock moves once for the whole team, before the fixes, so all runners report the
            // same new second.
            service.Clock.Advance(TimeSpan.FromSeconds(1));
            foreach (var (connection, track) in runners)
            {
                track.Speed = SpeedAt(second);
                await connection.CodeOf(track.Run(1, Now));
            }
            // Only the player's own end counts; the friends' connections are closed with it.
            if (own.End is not { } end)
                continue;
            runners.ForEach(runner => runner.Connection.Dispose());
            return end;
        }
        throw new TimeoutException("The run has not ended.");
    }
}
