/*
 * Walks through the boot and login screens by clicking and typing, and compares some of them with
 * stored pictures. Each test starts from a ServedGame that is not set up, then enters the game or
 * presses play, and may stop or replace the service on the way. WaitFor must come before a click
 * on a new page, since pages appear only as frames are stepped. ExpectPicture first replaces the
 * text that differs between runs.
 */
using Trailvex.Client.Host;
using Trailvex.Client.Player;
using Trailvex.Client.Screens;

namespace Trailvex.Game.Tests;

/// <summary>The boot and login screens, from launch to home.</summary>
public sealed class BootScreenTests : IDisposable
{
    private const string Address = "ada@example.org";
    private const string Password = "Keep moving 1";

    /// <summary>
    /// Not readonly, because one test swaps in a game with another service version; Dispose then
    /// ends the newer one.
    /// </summary>
    private ServedGame game = new(setUp: false);

    private static AuthenticationManagementController Session => AuthenticationManagementController.Instance;

    public void Dispose() => game.Dispose();

    [Fact]
    public void An_account_is_found_again_by_its_address()
    {
        game.Enter();
        var player = Session.TitlePlayerId;
        game.Host.Run(Session.LinkEmailAddressAndPasswordToAccount(Address, Password, null));
        Session.LogoutAndRestartAsync(forcedLogout: false).Forget();
        WaitFor("I have an account");
        ExpectPicture("boot");

        game.Host.Click("I have an account");
        WaitFor("Welcome back");
        // The spaces around the address must not matter: the recovery page below takes it over and
        // the mail reaches it.
        game.Host.Type("you@example.com", $" {Address} ");
        // The message is already there before "Log in" is pressed.
        Assert.Contains("Password is required.", game.Host.Texts());
        ExpectPicture("login");
        game.Host.Type("Your password", "who knows");
        game.Host.Click("Log in");
        WaitFor("Invalid email address or password.");
        ExpectPicture("login-refused");

        game.Host.Click("Forgot password?");
        WaitFor(Address);
        ExpectPicture("recovery");
        game.Host.Click("Send the link");
        WaitFor("Check your inbox");
        ExpectPicture("recovery-sent");
        Assert.Contains(Address, game.Mails().First());
        game.Host.Click("Got it");

        // The closing page would still cover the button, so the click waits until its text is
        // gone.
        game.Host.StepUntil(() => !game.Host.Texts().Contains("Check your inbox"));
        game.Host.Click("I have an account");
        WaitFor("Welcome back");
        // The reopened form starts fresh, without the messages of the first visit.
        Assert.DoesNotContain("required", game.Host.Texts());
        game.Host.Type("you@example.com", Address);
        game.Host.Type("Your password", Password);
        game.Host.Key(KeyCode.Enter);
        game.Host.StepUntil(() => ServedGame.IsInWorld);
        Assert.Equal(player, Session.TitlePlayerId);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_start_without_the_service_can_be_retried(bool isKnownPlayer)
    {
        // A known player enters once and then loses the login, so the restart must log in without
        // a service. A new player meets the dead service on the first press of play.
        if (isKnownPlayer)
        {
            game.Enter();
            AuthenticationManagementController.Login = null;
            game.StopService();
            BootstrapperController.Instance.Restart();
        }
        else
        {
            game.StopService();
            game.PressPlay();
        }

        WaitFor("The way in is blocked");
        // The message must still stand after 40 frames, not just flash up.
        game.Host.Step(frames: 40);
        Assert.Contains("Please try again.", game.Host.Texts());
        if (!isKnownPlayer)
            ExpectPicture("failed-login");
        game.RestartService();
        game.Host.Click("Got it");
        // A new player is back at the choice of accounts and must press again; a known player goes
        // on without a further click.
        if (!isKnownPlayer)
        {
            game.Host.Step();
            game.Host.Click("New User");
        }

        game.Host.StepUntil(() => ServedGame.IsInWorld);
    }

    [Fact]
    public void The_retry_after_a_failed_start_shows_its_progress_and_no_buttons()
    {
        game.Enter();
        var session = AuthenticationManagementController.Login;
        game.StopService();
        BootstrapperController.Instance.Restart();
        // Set again after Restart, so this start has a session, unlike the retry test above, where
        // it is null.
        AuthenticationManagementController.Login = session;
        WaitFor("The way in is blocked");
        game.Host.Step(0.1f, 5);
        game.Host.Click("Got it");
        // Right after the click the retry is still held back; the next line waits until it is
        // allowed.
        Assert.False(BootstrapperController.Instance.CanBootstrap);

        game.Host.StepUntil(() => BootstrapperController.Instance.CanBootstrap);
        var view = SceneObject.FindAny<BootstrapperPV>()!;
        // The view catches up a little later than the controller. Once the retry time is hidden,
        // the loading bar must show and the play button must not.
        game.Host.StepUntil(() => !view.LoginRetryTime.SceneObject.ActiveSelf);

        Assert.Equal((true, false), (view.LoadingBar.ActiveSelf, view.Play.SceneObject.ActiveSelf));
    }

    [Fact]
    public void An_outdated_game_says_where_the_new_one_is()
    {
        // The service version is fixed at construction, so the game from the field initializer has
        // to make way for a new one.
        game.Dispose();
        game = new(setUp: false, serviceVersion: "99.1");
        game.PressPlay();
        WaitFor("Time for new shoes");
        game.Host.Click("Get the update");
        Assert.Equal(["https://trailvex.example/download"], game.Host.Opened);
        // The update is an offer: declining it still leads into the world.
        game.Host.Click("Not now");
        game.Host.StepUntil(() => ServedGame.IsInWorld);
    }

    /// <summary>Compares a screenshot, after replacing the version and player id with fixed text.</summary>
    private void ExpectPicture(string name)
    {
        // Ten steps of 0.1 seconds let one second pass, so the page can settle before the picture.
        game.Host.Step(0.1f, 10);
        // Replaced after the steps, since further frames could write the real values back. Single
        // fails if the label is missing or there are two.
        SceneObject.FindAll<Label>().Single(label => label.Text.StartsWith("Server:")).Text = "Server: DEV\nClient: 1.0\nID: ADA";
        game.Host.ExpectPicture($"screens/{name}");
    }

    private void WaitFor(string text) => game.Host.StepUntil(() => game.Host.Texts().Contains(text));
}
