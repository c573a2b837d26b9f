namespace Trailvex.Server.Tests;

/// <summary>Tests with matches and parties, whose time passes no faster than their clients read.</summary>
public abstract class RoomTest(ServiceTest.Shared shared) : ServiceTest(shared), IDisposable
{
    /// <summary>Lobbies that a test has left behind close, so that nobody else gets into them.</summary>
    public void Dispose() => Clock.Advance(TimeSpan.FromSeconds(70));

    protected static Task<JoinMatchResponse> Join(TestPlayer player, string? missionAreaId = null) =>
        player.Call<JoinMatchResponse>("JoinMatch", new JoinMatchRequest { RunType = ScheduledRunType.BATTLE, Nickname = Nickname.Default, MissionAreaId = missionAreaId });

    /// <summary>A new player in a match of their own, as far as the lobby.</summary>
    protected async Task<(TestPlayer Player, string Match, TestConnection Connection)> NewRunner()
    {
        var player = await Service.NewPlayer();
        var match = (await Join(player)).MatchId!;
        return (player, match, await TestConnection.Open(Service, player, match));
    }

    protected Task Pass(int seconds, params TestConnection[] connections) => Pass(TimeSpan.FromSeconds(seconds), () => false, connections);

    protected async Task Pass(TimeSpan limit, Func<bool> until, params TestConnection[] connections)
    {
        var half = TimeSpan.FromSeconds(0.5);
        for (var time = TimeSpan.Zero; time < limit && !until(); time += half)
        {
            Clock.Advance(half / 2);
            Clock.Advance(half / 2);
            foreach (var connection in connections)
                await connection.CatchUp();
        }
    }

    /// <summary>Lets time go by until the service has noticed something that no connection tells of.</summary>
    protected async Task PassUntil(Func<bool> noticed)
    {
        for (var i = 0; !noticed(); i++)
        {
            Assert.True(i < 5000, "The service has not noticed it.");
            Clock.Advance(Mailbox.StepTime);
            await Task.Delay(1);
        }
    }

    protected Task PlayToTheEnd(TestConnection connection) =>
        Pass(TimeSpan.FromMinutes(40), () => connection.Received.Exists(record => record is GameEndDetail), connection);
}
