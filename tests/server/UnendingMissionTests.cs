namespace Trailvex.Server.Tests;

public sealed class UnendingMissionTests
{
    [Fact]
    public async Task A_mission_that_fails_at_every_step_still_ends()
    {
        await using var service = await TestService.Start();
        foreach (var mission in service.World.Content.All<ContentDefinition>())
            mission.ObjectiveEntries.Clear();
        var ada = await service.NewPlayer();
        var match = await ada.Call<JoinMatchResponse>("JoinMatch", new JoinMatchRequest { RunType = ScheduledRunType.BATTLE, Nickname = Nickname.Default });
        using var connection = await TestConnection.Open(service, ada, match.MatchId!);
        await connection.Get<PlayerListDetail>();

        service.Clock.Advance(TimeSpan.FromMinutes(40));

        Assert.Equal(0, (await connection.Get<GameEndDetail>()).EnemiesDefeated);
    }
}
