namespace Trailvex.Server.Tests;

/// <summary>Has a service of its own: whether two bots win a fight without help depends on the matches before theirs.</summary>
public sealed class LeaverTests(ServiceTest.Shared shared) : RoomTest(shared)
{
    [Fact]
    public async Task What_the_team_does_after_a_player_has_left_is_not_credited()
    {
        var (ada, _, connection) = await NewRunner();
        using var _ = connection;
        await Pass(20, connection);
        await connection.Command<BattlePlayerProfileDetails>(new LeaveBattleRequest());
        await Pass(TimeSpan.FromMinutes(5), HasTeamWon, connection);
        Assert.True(HasTeamWon());

        await Join(ada);

        Assert.Equal(0, await ada.Look(player => player.GetCurrentStatisticValue(BuiltInStatistic.EnemiesDefeated)));

        bool HasTeamWon() => connection.Received.Exists(record => record is BattleRunStatusDetail { CompletedObjectives: > 0 });
    }
}
