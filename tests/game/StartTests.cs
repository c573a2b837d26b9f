using Trailvex.Client;

namespace Trailvex.Game.Tests;

public sealed class StartTests : IDisposable
{
    private readonly ServedGame game = new(setUp: false);
    private readonly List<string> errors = [];

    public StartTests() => EngineLog.MessageLogged += Note;

    public void Dispose()
    {
        EngineLog.MessageLogged -= Note;
        AuthenticationManagementController.Login = null;
        game.Dispose();
    }

    [Fact]
    public void A_new_player_reaches_the_world_and_nothing_is_wrong()
    {
        Scenes.LoadAsync(BootScene.Name);

        game.Host.StepUntil(() => errors.Count > 0 || (Scenes.IsLoaded("World") && !Scenes.IsLoaded(BootScene.Name)));
        game.Host.Step(frames: 20);

        Assert.Empty(errors);
        Assert.True(BootstrapperController.Instance.IsBootstrapped);
    }

    [Fact]
    public void A_refusal_of_the_service_is_told_in_a_toast()
    {
        Scenes.LoadAsync(BootScene.Name);
        game.Host.StepUntil(() => Scenes.IsLoaded("World") && !Scenes.IsLoaded(BootScene.Name));

        Assert.Null(game.Host.Run(PlayerController.Instance.UpgradeGear(PlayerController.Instance.EquippedGearItem)));

        game.Host.StepUntil(() => game.Host.Texts().Contains("Insufficient Sparks"), limitSeconds: 5);
    }

    private void Note(string text, string stackTrace, LogKind kind)
    {
        if (kind is LogKind.Error or LogKind.Exception)
            errors.Add(text);
    }
}
