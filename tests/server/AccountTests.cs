/*
 * Tests accounts through calls to a running service: registration, confirmation and recovery by
 * mail, login by password, the limits on wrong guesses, and display names. The helpers at the end
 * wrap one call each; LinkFrom finds a link in the service's mail folder, and Click posts to it as
 * the page behind the link would. Tests that use the shared service take mail addresses of their
 * own, since its accounts outlive a single test. Those that count failed logins start a service
 * for themselves.
 */
using System.Net;
using System.Text.RegularExpressions;

namespace Trailvex.Server.Tests;

public sealed partial class AccountTests(ServiceTest.Shared shared) : ServiceTest(shared)
{
    /// <summary>
    /// Has to keep the rule of 8 to 128 characters. Tests that need a wrong password pass another
    /// text.
    /// </summary>
    private const string Password = "keep the valley moving";
    private static readonly HttpClient http = new();

    [Fact]
    public async Task An_address_is_registered_and_confirmed_by_a_click()
    {
        var ada = await Service.NewPlayer();
        // The spaces and capitals are dropped: the mail goes to the address in lower case, and Eve
        // is refused that form below.
        Assert.Equal(PlayFabErrorCode.Success, await Register(ada, " Ada.One@Example.org "));
        Assert.Equal(EmailVerificationStatus.Pending, await ada.Look(player => player.Account.ContactStatus));
        var link = await LinkFrom("ada.one@example.org", "verify");

        // Only opening the link confirms nothing, so a mail program that fetches links ahead does
        // no harm; the post by Click does it, and just once.
        await http.GetAsync(link);
        Assert.False(await ada.Look(player => player.PlayerVerified));
        Assert.Contains("confirmed", await Click(link));
        Assert.True(await ada.Look(player => player.PlayerVerified));
        Assert.Contains("too old", await Click(link));

        // Eve's attempts fail for one reason each: an address in use, one without an @, a password
        // of five characters, and a ticket that is not hers.
        var eve = await Service.NewPlayer();
        Assert.Equal(PlayFabErrorCode.EmailAddressNotAvailable, await Register(eve, "ada.one@example.org"));
        Assert.Equal(PlayFabErrorCode.InvalidEmailAddress, await Register(eve, "nowhere"));
        Assert.Equal(PlayFabErrorCode.InvalidPassword, await Register(eve, "eve@example.org", "short"));
        // Called without the Register helper, which would send the player's own ticket.
        Assert.Equal(PlayFabErrorCode.InvalidSessionTicket, await eve.CodeOf(
            "RegisterEmailAndPassword",
            new RegisterEmailAndPasswordRequest { EmailAddress = "eve@example.org", Password = Password, SessionTicket = "other" }));
    }

    [Theory]
    [InlineData("192.168.1.5:7777")]
    [InlineData("[fd00::5]:7777")]
    public async Task A_mailed_link_names_the_address_at_which_the_player_reached_the_service(string address)
    {
        var ada = await Service.NewPlayer();
        await ada.Operate<AddOrUpdateContactEmailResult>("AddOrUpdateContactEmail", new AddOrUpdateContactEmailRequest { EmailAddress = "ada@example.org" });
        Clock.Advance(TimeSpan.FromMinutes(1));

        // Called directly with an endpoint of the test's choice, since a real request would arrive
        // at the test service's own address. An IPv6 address needs the brackets to set it apart
        // from the port.
        await Verification.Send(new Caller(Service.World, ada.Id, IPEndPoint.Parse(address)));

        Assert.Equal(address, (await LinkFrom("ada@example.org", "verify")).Authority);
    }

    [Fact]
    public async Task The_password_opens_the_account_on_another_phone()
    {
        var ada = await Service.NewPlayer();
        await Register(ada, "ada.two@example.org");

        // Capitals and a trailing space in the address do not matter here either.
        var login = (await LogIn(ada, "ADA.TWO@example.org ", Password)).Result!;

        Assert.Equal((ada.Id, "ada.two@example.org"), (login.EntityToken!.Entity!.Id, login.InfoResultPayload!.AccountInfo!.PrivateInfo!.Email));
        // Ada's player object still holds the ticket from before, which the login by password has
        // ended.
        Assert.Equal(PlayFabErrorCode.InvalidSessionTicket, await ada.CodeOf("GetQuestLines"));
    }

    [Fact]
    public async Task A_wrong_password_and_an_unknown_address_look_alike()
    {
        var ada = await Service.NewPlayer();
        await Register(ada, "ada.three@example.org");

        // The first pair fails by its password, the second by its address, though its password is
        // a good one.
        foreach (var (address, password) in new[] { ("ada.three@example.org", "wrong password"), ("nobody@example.org", Password) })
        {
            var before = Service.World.Passwords.HashCount;
            Assert.Equal(PlayFabErrorCode.InvalidEmailOrPassword, (await LogIn(ada, address, password)).Code);
            // Both cases cost one hash, so the response time reveals nothing either.
            Assert.Equal(1, Service.World.Passwords.HashCount - before);
        }
    }

    [Fact]
    public async Task Ten_wrong_passwords_have_to_wait_a_quarter_of_an_hour()
    {
        // Failures are counted by the service, so the test needs one where no other test has
        // failed before.
        await using var service = await TestService.Start();
        var ada = await service.NewPlayer();
        await Register(ada, "ada@example.org");
        for (var i = 0; i < 10; i++)
            Assert.Equal(PlayFabErrorCode.InvalidEmailOrPassword, (await LogIn(ada, "ada@example.org", "wrong")).Code);

        // Even the right password is refused now, with the same code as a wrong one. The wait ends
        // after exactly 15 minutes.
        Assert.Equal(PlayFabErrorCode.InvalidEmailOrPassword, (await LogIn(ada, "ada@example.org", Password)).Code);
        service.Clock.Advance(TimeSpan.FromMinutes(15));
        Assert.Equal(PlayFabErrorCode.Success, (await LogIn(ada, "ada@example.org", Password)).Code);
    }

    [Fact]
    public async Task Parallel_guesses_do_not_pass_the_limit()
    {
        await using var service = await TestService.Start();
        var eve = await service.NewPlayer();

        // The address has no account, but an admitted guess still costs a hash. The number of
        // hashes therefore tells how many of the 40 got past the limit, even when they arrive
        // together.
        await Task.WhenAll(Enumerable.Range(0, 40).Select(guess => LogIn(eve, "ada@example.org", $"guess {guess}")));

        Assert.Equal(service.Options.Limits.FailedLoginsForAddressFromSource.Count, service.World.Passwords.HashCount);
    }

    [Fact]
    public async Task A_source_that_fails_too_often_has_one_try_for_each_address()
    {
        // Two failures are allowed for the source, and the three unknown addresses below exceed
        // that.
        await using var service = await TestService.Start(options =>
            options with { Limits = new() { FailedLoginsFromSource = new(2, TimeSpan.FromMinutes(15)) } });
        var ada = await service.NewPlayer();
        await Register(ada, "ada@example.org");
        for (var i = 0; i < 3; i++)
            await LogIn(ada, $"nobody{i}@example.org", "wrong");

        // Two logins in a row show that a success does not use up the one try that is left for the
        // address. The wrong password after them does, so the right one is then refused.
        Assert.Equal(PlayFabErrorCode.Success, (await LogIn(ada, "ada@example.org", Password)).Code);
        Assert.Equal(PlayFabErrorCode.Success, (await LogIn(ada, "ada@example.org", Password)).Code);
        await LogIn(ada, "ada@example.org", "wrong");
        Assert.Equal(PlayFabErrorCode.InvalidEmailOrPassword, (await LogIn(ada, "ada@example.org", Password)).Code);
    }

    [Fact]
    public async Task Hashes_are_refused_when_the_queue_is_full()
    {
        // One hash runs and two wait, so there is room for three; the fourth is refused.
        var passwords = new Passwords(new() { HashesAtOnce = 1, WaitingHashes = 2 });

        // ToList starts all four at once. Without it, each would start only when it is read, and
        // the queue would not fill.
        var hashes = Enumerable.Range(0, 4).Select(_ => passwords.Hash(Password)).ToList();

        Assert.Equal(PlayFabErrorCode.ServiceUnavailable, (await Assert.ThrowsAsync<Refusal>(() => hashes[3])).Code);
        // The accepted three have to finish first, so that the check below, itself a hash, finds a
        // free place.
        await Task.WhenAll(hashes[..3]);
        Assert.True(await passwords.IsRight(await hashes[0], Password));
    }

    [Fact]
    public async Task Made_up_tokens_and_addresses_cost_no_hash_and_no_memory()
    {
        var eve = await Service.NewPlayer();
        // Both counts are taken before and after: hashes cost time, and the keys of the recovery
        // mails cost memory.
        var before = (Service.World.Passwords.HashCount, Service.World.RecoveryMails.KeyCount);

        // The password is long enough, so the call fails by its token, before anything is hashed.
        Assert.Contains("too old", await Click(new Uri(Service.Address, "/mail/recover?token=guessed"), Password));
        // Recovery reports success for an unknown address too, and so does not tell whether it has
        // an account.
        Assert.Equal(PlayFabErrorCode.Success, await Recover(eve, "made.up@example.org"));
        // An address of 200,000 characters gets the usual code, but not the hash that an ordinary
        // unknown address costs.
        Assert.Equal(PlayFabErrorCode.InvalidEmailOrPassword, (await LogIn(eve, new string('x', 200_000), Password)).Code);

        Assert.Equal(before, (Service.World.Passwords.HashCount, Service.World.RecoveryMails.KeyCount));
    }

    [Fact]
    public async Task A_recovery_locks_out_the_phone_that_a_thief_has_linked()
    {
        var ada = await Service.NewPlayer();
        await Register(ada, "ada.robbed@example.org");
        var thiefs = TestPlayer.NewDevice();
        await ada.Operate<LinkAndroidDeviceIDResult>("LinkAndroidDeviceID", new LinkAndroidDeviceIDRequest { AndroidDeviceId = thiefs });
        // The thief's phone opens Ada's account before the recovery, so the last check shows a
        // real change.
        Assert.Equal(ada.Id, (await TestPlayer.LogIn(Service, thiefs)).Id);

        await Recover(ada, "ada.robbed@example.org");
        var link = await LinkFrom("ada.robbed@example.org", "recover");
        // A password that is refused for its length does not use up the link; the next click still
        // works.
        Assert.Contains("8 to 128", await Click(link, "short"));
        Assert.Contains("new password is set", await Click(link, "a much better one"));

        // The phone can still log in, but it arrives at another account.
        Assert.NotEqual(ada.Id, (await TestPlayer.LogIn(Service, thiefs)).Id);
    }

    [Fact]
    public async Task A_new_password_ends_all_sessions_and_its_link_works_once_for_an_hour()
    {
        var ada = await Service.NewPlayer();
        await Register(ada, "ada.four@example.org");

        Assert.Equal(PlayFabErrorCode.Success, await Recover(ada, "nobody.else@example.org"));
        Assert.Equal(PlayFabErrorCode.Success, await Recover(ada, "ada.four@example.org"));
        var link = await LinkFrom("ada.four@example.org", "recover");
        // The space at the end is dropped: the login below succeeds without it.
        Assert.Contains("new password is set", await Click(link, "a much better one "));
        Assert.Contains("too old", await Click(link, "a third one"));
        // Ada's ticket is from before the change, so it has ended along with the old password.
        Assert.Equal(PlayFabErrorCode.InvalidSessionTicket, await ada.CodeOf("GetQuestLines"));
        Assert.Equal(PlayFabErrorCode.InvalidEmailOrPassword, (await LogIn(ada, "ada.four@example.org", Password)).Code);
        Assert.Equal(PlayFabErrorCode.Success, (await LogIn(ada, "ada.four@example.org", "a much better one")).Code);

        // The first link is spent, so a second one is needed to test its age. After exactly one
        // hour it is already too old.
        await Recover(ada, "ada.four@example.org");
        link = await LinkFrom("ada.four@example.org", "recover");
        Clock.Advance(TimeSpan.FromHours(1));
        Assert.Contains("too old", await Click(link, "a fourth one"));
    }

    [Fact]
    public async Task A_new_password_changes_no_address_and_can_be_set_only_from_the_current_one()
    {
        var ada = await Service.NewPlayer();
        await Register(ada, "ada.old@example.org");
        // The contact address now differs from the login address. The recovery mail goes to the
        // login address, and the contact address has to survive the reset.
        await ada.Operate<AddOrUpdateContactEmailResult>(
            "AddOrUpdateContactEmail",
            new AddOrUpdateContactEmailRequest { EmailAddress = "ada.letters@example.org" });
        await Recover(ada, "ada.old@example.org");
        Assert.Contains("new password is set", await Click(await LinkFrom("ada.old@example.org", "recover"), "a much better one"));
        Assert.Equal("ada.letters@example.org", await ada.Look(player => player.Account.ContactEmail));

        // The new password ended the session, so Ada needs the new ticket before Register can send
        // it.
        ada.Ticket = (await LogIn(ada, "ada.old@example.org", "a much better one")).Result!.SessionTicket!;
        await Recover(ada, "ada.old@example.org");
        var link = await LinkFrom("ada.old@example.org", "recover");
        // Registering again moves the account to a new address and back to the default password. A
        // link mailed to the old address must not work after that.
        await Register(ada, "ada.new@example.org");

        Assert.Contains("too old", await Click(link, "whoever has the old address"));
        Assert.Equal(PlayFabErrorCode.Success, (await LogIn(ada, "ada.new@example.org", Password)).Code);
    }

    /// <summary>
    /// The first two names are too short, with 2 characters, and too long, with 30. Tags are
    /// refused, spaces between letters do not hide a word, and case does not make a taken name
    /// free. The last one is an ordinary name, because quotes are stored as text.
    /// </summary>
    [Theory]
    [InlineData("ab", PlayFabErrorCode.InvalidParams)]
    [InlineData("a name that never seems to end", PlayFabErrorCode.InvalidParams)]
    [InlineData("<b>Ada</b>", PlayFabErrorCode.ProfaneDisplayName)]
    [InlineData("S h i t h e a d", PlayFabErrorCode.ProfaneDisplayName)]
    [InlineData("taken name", PlayFabErrorCode.NameNotAvailable)]
    [InlineData("Robert'); DROP TABLE", PlayFabErrorCode.Success)]
    public async Task Names(string name, PlayFabErrorCode code)
    {
        var (ada, eve) = (await Service.NewPlayer(), await Service.NewPlayer());
        // The result is not checked: the service is shared, so an earlier case may hold the name
        // already, and it is taken either way.
        await eve.Operate<UpdateUserTitleDisplayNameResult>("UpdateUserTitleDisplayName", new UpdateUserTitleDisplayNameRequest { DisplayName = "Taken Name" });

        Assert.Equal(
            code,
            (await ada.Operate<UpdateUserTitleDisplayNameResult>(
                "UpdateUserTitleDisplayName",
                new UpdateUserTitleDisplayNameRequest { DisplayName = name })).Code);
    }

    /// <summary>
    /// Sends the player's current ticket, so after a login elsewhere or a reset the ticket has to
    /// be renewed first.
    /// </summary>
    private static Task<PlayFabErrorCode> Register(TestPlayer player, string address, string password = Password) =>
        player.CodeOf(
            "RegisterEmailAndPassword",
            new RegisterEmailAndPasswordRequest { EmailAddress = address, Password = password, SessionTicket = player.Ticket });

    private static async Task<PlayFabErrorCode> Recover(TestPlayer player, string address) =>
        (await player.Operate<SendAccountRecoveryEmailResult>("SendAccountRecoveryEmail", new SendAccountRecoveryEmailRequest { Email = address })).Code;

    /// <summary>
    /// Asks for the account info because a test reads the mail address from it. The title id is the
    /// shared service's, even if the player belongs to a service that the test started.
    /// </summary>
    private Task<(PlayFabErrorCode Code, LoginResult? Result)> LogIn(TestPlayer player, string address, string password) => player.Operate<LoginResult>(
        "LoginWithEmailAddress",
        new LoginWithEmailAddressRequest
        {
            Email = address,
            Password = password,
            TitleId = Service.World.TitleId,
            InfoRequestParameters = new() { GetUserAccountInfo = true },
        });

    /// <summary>
    /// Returns the page's text whatever the status, so tests look for its words. Pages that need no
    /// password are sent an empty one.
    /// </summary>
    private static async Task<string> Click(Uri link, string password = "") =>
        await (await http.PostAsync(link, new FormUrlEncodedContent(new Dictionary<string, string> { ["password"] = password }))).Content.ReadAsStringAsync();

    /// <summary>The newest link of its kind that was sent to an address; mails are written after the answer.</summary>
    private async Task<Uri> LinkFrom(string address, string page)
    {
        await Service.World.Mail.Sent();
        // The folder is shared, so a mail has to name both the address and the page. The newest
        // comes first, which lets a test ask for a second link; if there is none, First throws.
        var mail = new DirectoryInfo(Service.MailFolder).GetFiles()
            .OrderByDescending(file => file.LastWriteTimeUtc)
            .Select(file => File.ReadAllText(file.FullName))
            .First(text => text.Contains(address) && text.Contains("/mail/" + page));
        return new Uri(Link().Match(mail).Value);
    }

    [GeneratedRegex(@"http://\S+")]
    private static partial Regex Link();
}
