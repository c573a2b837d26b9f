namespace Trailvex.Server.Tests;

public sealed class UnendingMissionTests(ServiceTest.Shared shared) : RoomTest(shared)
{
    [Fact]
    public async Task A_mission_that_fails_at_every_step_still_ends()
    {
        foreach (var mission in Service.World.Content.All<ContentDefinition>())
            mission.ObjectiveEntries.Clear();
        var (_, _, connection) = await NewRunner();

        await PlayToTheEnd(connection);

        Assert.Equal(0, (await connection.Get<GameEndDetail>()).EnemiesDefeated);
        connection.Dispose();
    }
}
