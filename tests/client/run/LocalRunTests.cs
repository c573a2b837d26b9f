namespace Trailvex.Client.Tests;

/// <summary>Whole runs on the phone, played by its speed alone.</summary>
public sealed class LocalRunTests : IDisposable
{
    private readonly RunGame game = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_calibration_run_finds_the_runners_own_pace()
    {
        game.Host.Phone.Speed = 9.6f;
        MatchmakingController.Instance.SimulateLobby(Assets.Get<BaselineConfiguration>("lobbies/Calibration"));

        game.PlayUntil(() => game.Run.IsRunning);
        game.PlayUntil(() => !game.Run.IsRunning, 600);

        Assert.Equal(RunEndReason.GameEnd, game.Run.LastRunDetails!.RunEndReason);
        Assert.InRange(game.Backend.RequestOf<UpdatePlayerProfileSettingsRequest>("UpdatePlayerSettings").BaselinePaceKmh!.Value, 9.41f, 9.79f);
    }
}
