/*
 * Runs the life of an account against a served game: guest login, email link, verification,
 * logout, password recovery and a login from a second client. The tests call the static controller
 * instances directly and drive their tasks through game.Host. Because those instances outlive a
 * session, Start loads the player data after a login that reads it, and Leave clears it before
 * somebody else logs in. Links in mails are answered over HTTP, outside the client.
 */
using System.Text.RegularExpressions;
using Trailvex.Client.Host;
using Trailvex.Client.Player;
using Trailvex.Client.Screens;
using Trailvex.Client.Utility;

namespace Trailvex.Game.Tests;

public sealed partial class AccountTests : IDisposable
{
    private const string Address = "ada.lovely@example.org";
    private const string Password = "keep the valley moving 1";

    /// <summary>
    /// Static, so the instances that xUnit creates for the tests share one connection pool; Dispose
    /// leaves it alone.
    /// </summary>
    private static readonly HttpClient browser = new();

    private readonly ServedGame game = new();
    private readonly EngineLogTail log = new();

    private static AuthenticationManagementController Session => AuthenticationManagementController.Instance;
    private static PlayerController Player => PlayerController.Instance;
    private static PlayerCustomDataController UserData => PlayerCustomDataController.Instance;

    public void Dispose()
    {
        // The reverse of the creation order: the log tail goes while the game still exists.
        log.Dispose();
        game.Dispose();
    }

    [Fact]
    public void An_account_is_never_lost_and_never_mixed_up()
    {
        // A guest starts with the default name, gear, level and coins.
        game.Host.Run(Session.LoginWithDeviceId());
        Start();
        // Kept for comparison: the second guest must get another id, and the recovered login must
        // get this one.
        var ada = Session.TitlePlayerId;
        // The anchors make the whole name match, so a seventh digit or a suffix fails.
        Assert.Matches(@"\APathrover\d{6}\z", Session.DisplayName!);
        Assert.Equal(("GaleCleats", 1, 200), (Player.EquippedGear?.Name, Player.LocalPlayerLevel, Player.Coins));

        // The player links an email address and follows the verification link.
        game.Host.Run(Session.LinkEmailAddressAndPasswordToAccount(Address, Password, "Ada"));
        // Loads the profile again after the link. The player now counts as registered but not as
        // verified, because the mail is still unanswered.
        game.Host.Run(Player.GetPlayfabPlayerProfile(retryOnDoesNotExist: true));
        Assert.Equal((true, false), (ThisClientEternalPlayerContext.Instance.PlayerRegistered, ThisClientEternalPlayerContext.Instance.PlayerVerified));
        Answer("verify");
        Session.Initialize();
        // The link was followed outside the client, which has to find out by itself. Focus leaves
        // and returns, and frames then run until the flag turns true.
        game.Host.SetFocus(false);
        game.Host.SetFocus(true);
        game.Host.StepUntil(() => ThisClientEternalPlayerContext.Instance.PlayerVerified);

        // Indoor mode and a pace of 11 km/h mark the first account. The next guest must show
        // neither, and the recovered account must show both.
        game.Host.Run(UserData.UpdateUserData(nameof(UserData.EnableIndoorMode), "True"));
        game.Host.Run(Player.UpdatePlayerPaceSettings(PaceValue.FromKilometersPerHour(11)));

        // After a logout, the same device gets a new guest account.
        Leave();
        game.Host.Run(Session.LoginWithDeviceId());
        Start();
        Assert.NotEqual(ada, Session.TitlePlayerId);
        // Missing settings count as pace 0, so a new guest passes with or without a settings
        // object.
        Assert.Equal(
            (false, 0f, false),
            (UserData.EnableIndoorMode, Player.PlayerSettings?.BaselinePaceKmh ?? 0, ThisClientEternalPlayerContext.Instance.PlayerRegistered));

        // The player resets a forgotten password and logs in to the first account again.
        Leave();
        var wrong = Assert.Throws<RequestErrorException>(() => game.Host.Run(Session.LoginWithEmailAndPassword(Address, "no idea")));
        Assert.Equal(ETryLoginResult.PasswordIncorrect, Session.GetLoginFailureReason(wrong));
        game.Host.Run(Session.SendAccountRecoveryEmailAsync(Address));
        Answer("recover", "a new password 2");
        game.Host.Run(Session.LoginWithEmailAndPassword(Address, "a new password 2"));
        Start();
        Assert.Equal((ada, true, 11f), (Session.TitlePlayerId, UserData.EnableIndoorMode, Player.PlayerSettings!.BaselinePaceKmh));

        // Saved before the logout, because the login below sets the session's ticket anew; the
        // search for secrets covers both.
        var ticket = Session.SessionTicket!;
        // Unlike Leave, this keeps the device bound to the account, so the device login finds Ada
        // again instead of making a guest.
        game.Host.Run(Session.LogoutAsync(unbindDeviceId: false));
        game.Host.Run(Session.LoginWithDeviceId());
        Assert.Equal(ada, Session.TitlePlayerId);

        game.Host.Step(frames: 5);
        // The file that holds just the device id is left out; the id is one of the secrets below
        // and would fail the check.
        var files = Directory.GetFiles(Device.App.DataPath, "*", SearchOption.AllDirectories).Where(file => !IsDeviceId(file)).Select(File.ReadAllText);
        var traces = string.Join('\n', [.. log.Texts, .. files]);
        // Shows that the traces really hold log text; with nothing collected, the check for
        // secrets would pass for no reason.
        Assert.Contains("Successfully logged in as Ada", traces);
        Assert.All([Address, Password, "a new password 2", ticket, Session.SessionTicket!, Device.Phone.Id], secret => Assert.DoesNotContain(secret, traces));
    }

    [Fact]
    public void A_login_elsewhere_brings_this_game_back_to_the_boot_screen()
    {
        game.Host.Run(Session.LoginWithDeviceId());
        game.Host.Run(Session.LinkEmailAddressAndPasswordToAccount(Address, Password, null));
        var request = new LoginWithEmailAddressRequest { Email = Address, Password = Password, TitleId = PlayFabSettings.TitleId };
        // Goes straight to the transport, past the session controller, so this client's own
        // session data stays as it was while the service sees a second login.
        var elsewhere = game.Host.Run(PlayFabSettings.Transport.SendAsync<LoginResult>(new("client/LoginWithEmailAddress", request, null)).AsFrameTask());
        Assert.Equal(Session.TitlePlayerId, elsewhere.Result!.EntityToken!.Entity!.Id);

        // Two requests meet the replaced session together, yet one restart must follow. They need
        // only complete; their results don't matter.
        FrameTask[] calls = [Player.GetEquippedGear(), Player.GetEquippedGear()];
        game.Host.StepUntil(() => calls.All(call => call.IsCompleted) && Scenes.IsLoaded(BootScene.Name));

        Assert.Null(AuthenticationManagementController.Login);
        Assert.Equal(1, log.Texts.Count(text => text.Contains("Restarting...")));
        // With automatic device login allowed, the boot screen could log in again and take the
        // session back from the other client.
        Assert.False(Session.IsAutoLoginWithDeviceIdAllowed);
        game.Host.StepUntil(() => game.Host.Texts().Contains("You have been logged out."));
    }

    /// <summary>Runs the bootstrap operations that load the player's data.</summary>
    private void Start()
    {
        GameDataController.Instance.Initialize();
        List<BootstrappingOperation> operations =
        [
            .. GameDataController.Instance.CreateOperations(),
            .. Player.CreateOperations(),
            .. UserData.CreateOperations(),
        ];
        // Phases run in ascending order. All operations of a phase start before the wait, and the
        // next phase begins after the last of them has finished.
        foreach (var phase in operations.GroupBy(operation => operation.Phase).OrderBy(phase => phase.Key))
        {
            foreach (var operation in phase)
                operation.Run();
            // RunningTask is read after the loop has called Run on the whole phase.
            game.Host.Run(FrameTask.WhenAll(phase.Select(operation => operation.RunningTask!.AsFrameTask())));
        }
    }

    private void Leave()
    {
        // The device is unbound first, so its next login creates a guest; then both controllers
        // drop the old player's data.
        game.Host.Run(Session.LogoutAsync(unbindDeviceId: true));
        game.Host.Run(FrameTask.WhenAll(Player.Dispose(), UserData.Dispose()));
    }

    /// <summary>Posts to the link in the newest mail that points to this page.</summary>
    private void Answer(string page, string password = "")
    {
        // Takes the first address in the mail, up to the next white space.
        var link = Link().Match(game.Mails().First(mail => mail.Contains("/mail/" + page))).Value;
        var form = new FormUrlEncodedContent(new Dictionary<string, string> { ["password"] = password });
        // Runs on a pool thread, so blocking here can't hold up the continuations. A failed status
        // surfaces as an exception from Wait.
        Task.Run(async () => (await browser.PostAsync(link, form)).EnsureSuccessStatusCode()).Wait();
    }

    private static bool IsDeviceId(string file) => File.ReadAllText(file).Trim() == Device.Phone.Id;

    [GeneratedRegex(@"http://\S+")]
    private static partial Regex Link();
}
