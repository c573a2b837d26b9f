/*
 * Records what the service logs and checks that no password, ticket, token or address is in it.
 * Each test starts a service of its own, and only after the recorder has been attached to the
 * log4net repository of the service's assembly, so that messages from the start are caught too.
 */
using System.Net;
using log4net;
using log4net.Appender;
using log4net.Config;

namespace Trailvex.Server.Tests;

public sealed class SecrecyTests
{
    [Fact]
    public async Task No_credential_reaches_the_log()
    {
        var log = new MemoryAppender();
        BasicConfigurator.Configure(LogManager.GetRepository(typeof(GameService).Assembly), log);
        await using var service = await TestService.Start();
        const string address = "secret.ada@example.org", password = "a secret password";
        var ada = await service.NewPlayer();

        await ada.CodeOf(
            "RegisterEmailAndPassword",
            new RegisterEmailAndPasswordRequest { EmailAddress = address, Password = password, SessionTicket = ada.Ticket });
        // The wrong password makes the login fail. The result is ignored, as only what reaches the
        // log matters.
        await ada.Operate<LoginResult>(
            "LoginWithEmailAddress",
            new LoginWithEmailAddressRequest { Email = address, Password = "wrong", TitleId = service.World.TitleId });
        await ada.Operate<SendAccountRecoveryEmailResult>("SendAccountRecoveryEmail", new SendAccountRecoveryEmailRequest { Email = address });
        await ada.Operate<AndroidDevicePushNotificationRegistrationResult>(
            "AndroidDevicePushNotificationRegistration",
            new AndroidDevicePushNotificationRegistrationRequest { DeviceToken = "secret phone" });
        // Mail goes out in the background, so its files can be read only after this.
        await service.World.Mail.Sent();
        // Takes what follows "token=", which is 6 characters long, up to the next white space:
        // "?token=abc Bye" gives "abc".
        var tokens = Directory.GetFiles(service.MailFolder).Select(File.ReadAllText).Select(mail => mail[(mail.IndexOf("token=") + 6)..].Split()[0]);
        // A function that fails is logged with its exception.
        await ada.Live(player => FrameTask.CompletedTask);
        // Waiting for a real timer is not allowed inside Live, so this fails and puts an exception
        // into the log.
        await Assert.ThrowsAsync<InvalidOperationException>(() => ada.Live(async _ => await Task.Delay(Timeout.Infinite)));

        var text = string.Join('\n', log.GetEvents().Select(entry => entry.RenderedMessage + entry.GetExceptionString()));
        // With an empty log the checks below would pass without showing anything.
        Assert.NotEqual("", text);
        foreach (var secret in tokens.Concat([address, password, ada.Device, ada.Ticket, "secret phone"]))
            Assert.DoesNotContain(secret, text);
    }

    [Fact]
    public async Task A_link_that_fails_is_logged_without_its_token()
    {
        var log = new MemoryAppender();
        BasicConfigurator.Configure(LogManager.GetRepository(typeof(GameService).Assembly), log);
        await using var service = await TestService.Start();
        // From here on SQLite refuses writes on this connection, so following the link fails
        // inside the service.
        using (var transaction = service.World.Database.BeginWrite())
            transaction.Sql.Run("PRAGMA query_only = 1");

        using var http = new HttpClient();
        var answer = await http.PostAsync(new Uri(service.Address, "/mail/verify?token=secret"), null);

        Assert.Equal(HttpStatusCode.InternalServerError, answer.StatusCode);
        // The entry still has to name the path, so that a maintainer can tell which request
        // failed.
        var entry = Assert.Single(log.GetEvents(), entry => entry.RenderedMessage!.Contains("/mail/verify"));
        Assert.DoesNotContain("secret", entry.RenderedMessage + entry.GetExceptionString());
    }
}
