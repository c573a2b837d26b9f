/*
 * Starts the whole client against a served game and checks which panels stand on the screen after
 * a first start, after restarts from different moments, after a new login and after a refused
 * request. The tests drive the host frame by frame through the shared game, and a log tail
 * collects what the engine reports meanwhile. WaitForWorld is the common gate: it ends on the
 * world or on the first logged error, and then demands that there was none. After a restart, a
 * test first waits for a sign that the restart has happened, so that the world from before it
 * cannot satisfy the gate.
 */
using Trailvex.Client.Datastore;
using Trailvex.Client.Host;
using Trailvex.Client.Player;
using Trailvex.Client.Screens;
using Trailvex.Client.UI;

namespace Trailvex.Game.Tests;

public sealed class StartTests : IDisposable
{
    /// <summary>The first panels that home shows a new player. Their timing depends on the service.</summary>
    private static readonly string[] greetings = ["ManualPaceConfiguration", "TapThrough"];

    private readonly ServedGame game = new(setUp: false);
    private readonly EngineLogTail log = new();

    public void Dispose()
    {
        log.Dispose();
        game.Dispose();
    }

    [Fact]
    public void A_new_player_reaches_the_world_and_nothing_is_wrong()
    {
        game.Enter();
        WaitForWorld();

        Assert.True(BootstrapperController.Instance.IsBootstrapped);
        Assert.Equal("Home", VisiblePanels());
    }

    [Fact]
    public void A_restart_brings_the_home_screen_back_whatever_stood_on_the_screen()
    {
        game.Enter();
        WaitForWorld();
        PVCHelper.Instance.PushMain(Assets.Get<PanelType>("panels/ChooseCalibrationMethod")).Forget();
        ToastController.Instance.TryPushToast(Assets.Get<ToastPanelType>("panels/GenericToast"));
        game.Host.Step();
        // The names come from a set difference, so two open panels with the same template name
        // would appear here once.
        Assert.Equal("Home ChooseCalibrationMethod GenericToast", VisiblePanels());

        BootstrapperController.Instance.Restart();
        game.Host.StepUntil(() => Scenes.IsLoaded(BootScene.Name));
        WaitForWorld();

        Assert.Equal("Home", VisiblePanels());
        Assert.Contains(DataStore.Get<string>(DataPaths.CurrentPanel)!, greetings.Append("Home"));
    }

    [Theory]
    [InlineData(BootstrappingOperationPhase.PostLogin)]
    [InlineData(BootstrappingOperationPhase.SceneLoad)]
    [InlineData(BootstrappingOperationPhase.ScenePreperation)]
    public void A_restart_that_three_places_ask_for_happens_once_and_ends_a_running_start(BootstrappingOperationPhase phase)
    {
        game.PressPlay();
        game.Host.StepUntil(() => BootstrapperController.InstanceExists && BootstrapperController.Instance.CurrentState == phase);
        // A start that the restart cuts short must not be reported as failed. Adding the failure
        // to the log's errors makes WaitForWorld fail on it.
        BootstrapperController.Instance.BootstrappingFailure += (_, operation, _) => log.Errors.Add($"{operation} has failed.");

        for (var place = 0; place < 3; place++)
        {
            BootstrapperController.Instance.Restart();
            game.Host.Step(0); // one frame, without waiting for the service
        }

        // Waiting for the log entry first makes sure that the world which follows is the one after
        // the restart. A second restart would show in the count below, which has to be exactly 1.
        game.Host.StepUntil(() => CountRestarts() > 0);
        WaitForWorld();
        Assert.Equal((1, "Home"), (CountRestarts(), VisiblePanels()));
        Assert.Single(SceneObject.FindAll<GameMaster>());

        int CountRestarts() => log.Texts.Count(text => text == "Restart completed");
    }

    [Fact]
    public void The_same_phone_finds_its_account_again()
    {
        game.Enter();
        WaitForWorld();
        var player = AuthenticationManagementController.Instance.TitlePlayerId;

        // With the static login cleared, the restart has to log in again, and the same player id
        // can then only come from a new answer.
        AuthenticationManagementController.Login = null;
        BootstrapperController.Instance.Restart();
        game.Host.StepUntil(() => Scenes.IsLoaded(BootScene.Name));
        WaitForWorld();

        Assert.Equal(player, AuthenticationManagementController.Instance.TitlePlayerId);
        // Without this check, two null ids would count as the same account.
        Assert.NotNull(player);
    }

    [Fact]
    public void A_refusal_of_the_service_is_told_in_a_toast()
    {
        game.Enter();
        WaitForWorld();

        // A new player cannot afford the upgrade. The refusal comes back as null instead of an
        // exception, and the toast awaited below carries the reason.
        Assert.Null(game.Host.Run(PlayerController.Instance.UpgradeGear(PlayerController.Instance.EquippedGearItem)));

        game.Host.StepUntil(() => game.Host.Texts().Contains("Insufficient Sparks"), limitSeconds: 5);
    }

    private void WaitForWorld()
    {
        // Stopping at the first error as well lets the assertion below show that error, where a
        // plain wait would only run into its limit.
        game.Host.StepUntil(() => log.Errors.Count > 0 || ServedGame.IsInWorld);
        // Twenty more frames let panels and late errors appear before anything is judged.
        game.Host.Step(frames: 20);
        Assert.Empty(log.Errors);
    }

    /// <summary>The names of the visible panels except <see cref="greetings"/>, bottom first.</summary>
    private static string VisiblePanels() =>
        string.Join(" ", SceneObject.FindAll<PanelViewBase>().Select(view => view.TemplateName()).Except(greetings));
}
