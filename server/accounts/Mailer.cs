using System.Net;
using System.Net.Mail;
using System.Net.Mime;
using log4net;

namespace Trailvex.Server;

/// <summary>Sends mails to a mail server, or writes them into files beside the database.</summary>
internal sealed class Mailer(GameServiceOptions options)
{
    public const string FolderName = "mail";

    private static readonly ILog log = LogManager.GetLogger(nameof(Mailer));

    private readonly Lock gate = new();
    private Task sending = Task.CompletedTask;

    /// <summary>Queues a mail and returns immediately, so that the response time doesn't reveal whether one was sent.</summary>
    /// <param name="write">Builds the mail; returns null to send nothing.</param>
    public void Send(Func<Mail?> write)
    {
        lock (gate)
            sending = SendAfter(sending, write);
    }

    /// <summary>Completes when all queued mails have been sent.</summary>
    public Task Sent()
    {
        lock (gate)
            return sending;
    }

    private async Task SendAfter(Task earlier, Func<Mail?> write)
    {
        await earlier.ConfigureAwait(ConfigureAwaitOptions.ForceYielding);
        try
        {
            if (write() is { } mail)
                await Send(mail).ConfigureAwait(false);
        }
        catch (Exception error)
        {
            // The exception's message could contain the email address.
            log.Error($"A mail could not be sent: {error.GetType().Name}.");
        }
    }

    private async Task Send(Mail mail)
    {
        using var message = new MailMessage(options.Mail?.From ?? "trailvex@localhost", mail.Address, mail.Subject, mail.Text)
        {
            BodyTransferEncoding = TransferEncoding.EightBit,  // keeps links unbroken, also in a mail file
        };
        using var client = new SmtpClient();
        if (options.Mail is { } server)
        {
            (client.Host, client.Port, client.EnableSsl) = (server.Host, server.Port, server.User != null);
            client.Credentials = server.User != null ? new NetworkCredential(server.User, server.Password) : null;
            await client.SendMailAsync(message).ConfigureAwait(false);
            return;
        }
        var folder = Directory.CreateDirectory(Path.Combine(options.DataFolder, FolderName));
        OwnerOnly.Restrict(folder);
        (client.DeliveryMethod, client.PickupDirectoryLocation) = (SmtpDeliveryMethod.SpecifiedPickupDirectory, folder.FullName);
        client.Send(message);
        Array.ForEach(folder.GetFiles(), OwnerOnly.Restrict);
        log.Info($"A mail lies in {folder.FullName}.");
        options.MailWritten?.Invoke(mail);
    }
}
