/*
 * Runs login, naming, logout, registration and account recovery against a scripted backend and
 * checks what remains afterwards. A test first sets answers or refusals by function name, then
 * drives the controller's task through the game host, whose steps move game time on, and last
 * compares the controller, the data store and the saved preferences, which have to agree. An
 * answer must be in place before the call that needs it runs. xUnit builds a new instance for each
 * case, so each starts with its own game, and Dispose ends it.
 */
using Trailvex.Client.Datastore;
using Trailvex.Client.Host;
using Trailvex.Client.Player;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Tests;

public sealed class SessionTests : IDisposable
{
    private readonly PlayerGame game = new();

    private AuthenticationManagementController Session => game.Session;
    private FakeBackend Backend => game.Backend;

    public void Dispose()
    {
        // TitleId is static, so the title chosen by the recovery test would otherwise outlive its
        // game and reach the next test.
        PlayFabSettings.TitleId = "";
        game.Dispose();
    }

    [Fact]
    public void The_first_login_names_the_player_and_binds_the_device()
    {
        var tries = new List<(double Time, string Name)>();
        // Each try takes one code: the first two are refused for different reasons, the third
        // finds the queue empty and succeeds. Both codes must therefore lead to another try.
        var refusals = new Queue<PlayFabErrorCode>([PlayFabErrorCode.AccountNotFound, PlayFabErrorCode.NameNotAvailable]);
        Backend.Answer("LoginWithAndroidDeviceID", PlayerGame.Account("ada", displayName: null));
        Backend.Answer("LinkAndroidDeviceID", new LinkAndroidDeviceIDResult());
        Backend.Answer<UpdateUserTitleDisplayNameRequest>("UpdateUserTitleDisplayName", request =>
        {
            // Noted before the answer is chosen, so that refused tries are counted too.
            tries.Add((Time.SinceStart, request.DisplayName!));
            return refusals.TryDequeue(out var code)
                ? new PlayFabError { Error = code }
                : new UpdateUserTitleDisplayNameResult { DisplayName = request.DisplayName };
        });

        game.Host.Run(Session.LoginWithDeviceId());

        // \A and \z tie the pattern to the whole name: six digits and nothing after them, not even
        // the line break that $ would let pass.
        Assert.All(tries, attempt => Assert.Matches(@"\APathrover\d{6}\z", attempt.Name));
        Assert.Equal(3, tries.Select(attempt => attempt.Name).Distinct().Count());
        // Times are taken relative to the first try, so the time spent on the login before it
        // doesn't matter. The result 0, 1, 2 means a pause of one second after each refusal.
        Assert.Equal([0, 1, 2], tries.Select(attempt => attempt.Time - tries[0].Time));
        Assert.Equal((tries[2].Name, tries[2].Name), (Session.DisplayName, DataStore.Get<string>(AuthenticationManagementController.DataStoreDisplayNamePath)));
        // The account was answered without a device, so the login has to link this one. ForceLink
        // takes the device over even if another account holds it.
        var link = Backend.RequestOf<LinkAndroidDeviceIDRequest>("LinkAndroidDeviceID");
        Assert.Equal((Device.Phone.Id, true), (link.AndroidDeviceId, link.ForceLink));
        Assert.Equal(("ada", true), (OskelPlayerPrefs.LastPlayerTitleID, Session.IsAutoLoginWithDeviceIdAllowed));
    }

    [Fact]
    public void Naming_gives_up_after_five_tries_and_the_device_remembers_nobody()
    {
        // The device is linked already, so no answer for linking is needed and naming is the only
        // step that can fail.
        Backend.Answer("LoginWithAndroidDeviceID", PlayerGame.Account("ada", displayName: null, device: Device.Phone.Id));
        Backend.Refuse("UpdateUserTitleDisplayName", PlayFabErrorCode.NameNotAvailable);
        var login = Session.LoginWithDeviceId();
        // Five tries with a second between them take about four seconds, so ten steps of one
        // second let the naming run out before the result is asked for.
        game.Host.Step(1, 10);

        var failure = Assert.Throws<RequestErrorException>(() => game.Host.Run(login));

        // After the fifth refusal the caller gets UnknownError, not the NameNotAvailable that the
        // backend gave.
        Assert.Equal((PlayFabErrorCode.UnknownError, 5), (failure.ErrorCode, Backend.CountOf("UpdateUserTitleDisplayName")));
        // The backend accepted the login itself, yet without a name it must leave no player id
        // behind and no automatic login for the next start.
        Assert.Equal(("", false), (OskelPlayerPrefs.LastPlayerTitleID, Session.IsAutoLoginWithDeviceIdAllowed));
        Assert.Null(DataStore.Get<string>(AuthenticationManagementController.DataStoreTitlePlayerIdPath));
    }

    [Fact]
    public void Logging_in_with_a_name_and_a_linked_device_takes_one_call()
    {
        game.LogIn();

        // With a name and a linked device, neither naming nor linking has anything to do.
        // Assert.Single fails on a second call of whatever kind.
        Assert.Equal("LoginWithAndroidDeviceID", Assert.Single(Backend.Calls).Name);
        Assert.Equal("ada's ticket", BackendClient.Session!.Ticket);
    }

    /// <summary>
    /// isKept has three states: true for a reminder that still lies ahead, false for one that is
    /// due now, null for none at all.
    /// </summary>
    [Theory]
    [InlineData("ada", null, true, "a reminder stays for the same player")]
    [InlineData("eve", null, false, "another player is asked at once")]
    [InlineData("ada", "ada@example.org", null, "a registered player isn't asked")]
    public void Who_is_reminded_to_register(string player, string? email, bool? isKept, string why)
    {
        game.LogIn("ada");
        // A player without an email address is due for the prompt right at login; the two seconds
        // allow for time that passes meanwhile.
        Assert.Equal(Time.Now, OskelPlayerPrefs.NextEmailAndPasswordRepromptTime!.Value, TimeSpan.FromSeconds(2));
        Session.UpdateLinkAccountRepromptDate();
        Assert.False(Session.DoesUserNeedToBePromptedForEmailAndPasswordNow);
        game.Host.Run(Session.LogoutAsync(unbindDeviceId: false));

        game.LogIn(player, email);
        // Ten seconds put a reminder set at this login clearly in the past, so the next check can
        // tell it from one that was postponed.
        game.Host.Step(10);

        // For the registered player there is no time, so the right side is null and null == null
        // holds. For eve the time has passed, which gives false == false.
        Assert.True(isKept == (OskelPlayerPrefs.NextEmailAndPasswordRepromptTime is { } time ? time > Time.Now : null), why);
        // null == false is false, so the registered player is expected not to be prompted, just
        // like the one with a postponed reminder.
        Assert.Equal(isKept == false, Session.DoesUserNeedToBePromptedForEmailAndPasswordNow);
    }

    [Theory]
    [InlineData(true, null)]
    [InlineData(true, PlayFabErrorCode.ServiceUnavailable)]
    [InlineData(false, null)]
    public void A_logout_clears_the_session_even_if_unlinking_the_device_fails(bool isChosen, PlayFabErrorCode? refusal)
    {
        var logouts = 0;
        Session.LoggedOut += () => logouts++;
        game.LogIn();
        if (refusal is { } code)
            Backend.Refuse("UnlinkAndroidDeviceID", code);
        else
            Backend.Answer("UnlinkAndroidDeviceID", new UnlinkAndroidDeviceIDResult());

        // Run throws when its task fails, so this line also proves that a refused unlink doesn't
        // make the logout fail.
        game.Host.Run(Session.LogoutAsync(unbindDeviceId: isChosen));

        // One call is expected for the refused unlink as well: it isn't tried again.
        Assert.Equal(isChosen ? 1 : 0, Backend.CountOf("UnlinkAndroidDeviceID"));
        Assert.Equal(1, logouts);
        Assert.Null(AuthenticationManagementController.Login);
        Assert.Null(BackendClient.Session);
        // The keys are spelled out and joined to the base path, so a new session value that a
        // logout must clear has to be added here.
        string[] keys = ["LoginObject", "MasterAccountId", "TitlePlayerId", "EntityToken", "SessionTicket", "DisplayName"];
        Assert.All(keys, key => Assert.Null(DataStore.Get($"{AuthenticationManagementController.DataStoreBasePath}.{key}")));
        // The last player's id outlives the logout, while automatic login is off even if the
        // device was left bound.
        Assert.Equal(("ada", false), (OskelPlayerPrefs.LastPlayerTitleID, Session.IsAutoLoginWithDeviceIdAllowed));
    }

    [Fact]
    public void Concurrent_logout_requests_log_out_once()
    {
        var logouts = 0;
        Session.LoggedOut += () => logouts++;
        game.LogIn();

        // The collection expression runs the query at once, so all three requests are made before
        // the host takes a step.
        FrameTask[] requests = [.. Enumerable.Range(0, 3).Select(_ => Session.LogoutAndRestartAsync(forcedLogout: true))];
        game.Host.StepUntil(() => requests.All(request => request.IsCompleted));

        Assert.Equal(1, logouts);
    }

    /// <summary>
    /// InvalidEmailOrPassword is ambiguous, so its message decides: one that contains "password" in
    /// any casing means a wrong password, others an unknown email. The last row shows that the word
    /// counts for nothing with another code.
    /// </summary>
    [Theory]
    [InlineData(PlayFabErrorCode.AccountNotFound, "", ETryLoginResult.AccountNotFound)]
    [InlineData(PlayFabErrorCode.InvalidEmailAddress, "", ETryLoginResult.EmailNotFound)]
    [InlineData(PlayFabErrorCode.InvalidEmailOrPassword, "Wrong PassWord.", ETryLoginResult.PasswordIncorrect)]
    [InlineData(PlayFabErrorCode.InvalidEmailOrPassword, "Wrong.", ETryLoginResult.EmailNotFound)]
    [InlineData(PlayFabErrorCode.ServiceUnavailable, "password", ETryLoginResult.UnknownError)]
    public void A_refused_login_has_a_reason(PlayFabErrorCode code, string message, ETryLoginResult reason)
    {
        Backend.Refuse("LoginWithEmailAddress", code, message);
        var email = new SceneObject("email").AddComponent<TextInput>();
        var password = new SceneObject("password").AddComponent<TextInput>();

        Assert.Equal(reason, game.Host.Run(AuthenticationManagementController.TryLoginUsingInputFields(email, password)));
        Assert.Null(AuthenticationManagementController.Login);
    }

    [Fact]
    public void Registering_counts_without_another_login()
    {
        game.LogIn();
        Backend.Answer("RegisterEmailAndPassword", new RegisterEmailAndPasswordResponse());

        game.Host.Run(Session.LinkEmailAddressAndPasswordToAccount("ada@example.org", "keep moving", null));

        // Only the registration was answered since the login, so the flag, its stored copy and the
        // removed reminder must all follow from that one response.
        Assert.True(Session.AccountHasEmailAndPassword);
        Assert.True(DataStore.Get<bool>(AuthenticationManagementController.DataStoreAccountHasEmailAndPasswordPath));
        Assert.Null(OskelPlayerPrefs.NextEmailAndPasswordRepromptTime);
        Assert.Equal("ada's ticket", Backend.RequestOf<RegisterEmailAndPasswordRequest>("RegisterEmailAndPassword").SessionTicket);
    }

    [Theory]
    [InlineData(PlayFabErrorCode.InvalidSessionTicket, true)]
    [InlineData(PlayFabErrorCode.AccountBanned, true)]
    [InlineData(PlayFabErrorCode.ItemNotOwned, false)]
    public void A_function_that_finds_the_session_gone_logs_out(PlayFabErrorCode code, bool isLost)
    {
        game.LogIn();
        Backend.Refuse("GetPlayerRoleAndLoadout", code);

        Assert.Throws<RequestErrorException>(() => game.Host.Run(game.Player.GetEquippedGear()));
        // The caller gets its exception first; the logout follows by itself, so it is given a few
        // frames to finish.
        game.Host.Step(frames: 5);

        Assert.Equal(isLost, AuthenticationManagementController.Login == null);
    }

    /// <summary>
    /// InvalidParams stands for a lost session only if the message says so: a missing session
    /// ticket logs the player out, a bad email address does not.
    /// </summary>
    [Theory]
    [InlineData(PlayFabErrorCode.InvalidParams, "Email address not valid", false)]
    [InlineData(PlayFabErrorCode.InvalidParams, "Missing session ticket", true)]
    [InlineData(PlayFabErrorCode.AccountBanned, "", true)]
    public void A_registration_in_a_lost_session_never_looks_like_a_success(PlayFabErrorCode code, string message, bool isLost)
    {
        game.LogIn();
        Backend.Refuse("RegisterEmailAndPassword", code, message);

        var registration = Session.LinkEmailAddressAndPasswordToAccount("ada@example.org", "keep moving", null);
        // Run would throw here, so the task is stepped to its end and its state is read instead.
        game.Host.StepUntil(() => registration.IsCompleted);
        game.Host.Step(frames: 5);

        // A lost session cancels the registration and other refusals fault it, so code that awaits
        // it never goes on as if it had worked.
        Assert.Equal((isLost, !isLost), (registration.IsCanceled, registration.IsFaulted));
        Assert.Equal(isLost, AuthenticationManagementController.Login == null);
    }

    [Theory]
    [InlineData("PROD", "for players")]
    [InlineData("DEV", "for developers")]
    public void Recovery_does_not_tell_whether_an_address_has_an_account(string title, string template)
    {
        // The production settings supply the title id to compare with: "PROD" matches and gets the
        // players' template, "DEV" doesn't and gets the developers'.
        game.Host.Run(GameMaster.Instance.Take([new BootstrapperController { ProdPlayFabSharedSettings = new() { TitleId = "PROD" } }]));
        PlayFabSettings.TitleId = title;
        Session.SendAccountRecoveryEmailProdTemplateId = "for players";
        Session.SendAccountRecoveryEmailDevTemplateId = "for developers";
        Backend.Refuse("SendAccountRecoveryEmail", PlayFabErrorCode.AccountNotFound);

        // An unknown account ends in null without an exception, so the caller has no error to show
        // that would give it away.
        Assert.Null(game.Host.Run(Session.SendAccountRecoveryEmailAsync("eve@example.org")));
        Assert.Equal(template, Backend.RequestOf<SendAccountRecoveryEmailRequest>("SendAccountRecoveryEmail").EmailTemplateId);

        // An invalid address says nothing about accounts, so this refusal may reach the caller.
        Backend.Refuse("SendAccountRecoveryEmail", PlayFabErrorCode.InvalidEmailAddress);
        Assert.Throws<RequestErrorException>(() => game.Host.Run(Session.SendAccountRecoveryEmailAsync("eve")));
    }

    [Fact]
    public void The_verification_prompt_belongs_to_one_player()
    {
        game.LogIn("ada");
        Session.PlayerHasSeenEmailVerificationPrompt();
        Assert.True(Session.HasPlayerBeenShownTheEmailVerificationPrompt);

        // What ada has seen must not count for eve, although no logout comes between the two
        // logins.
        game.LogIn("eve");
        Assert.False(Session.HasPlayerBeenShownTheEmailVerificationPrompt);

        game.LogIn("ada");
        Session.ResetPlayerHasSeenEmailVerificationPrompt();
        Assert.False(Session.HasPlayerBeenShownTheEmailVerificationPrompt);
    }
}
