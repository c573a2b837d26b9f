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

    /// <summary>
    /// Returns at once: mails are written and sent later, one after the other, so nobody can tell from the time an answer takes whether there was one.
    /// </summary>
    /// <param name="write">Gives the mail, or none.</param>
    public void Send(Func<Mail?> write)
    {
        lock (gate)
            sending = SendAfter(sending, write);
    }

    /// <summary>Ends when all mails are out.</summary>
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
            // The message could name the address.
            log.Error($"A mail could not be sent: {error.GetType().Name}.");
        }
    }

    private async Task Send(Mail mail)
    {
        using var message = new MailMessage(options.Mail?.From ?? "trailvex@localhost", mail.Address, mail.Subject, mail.Text)
        {
            BodyTransferEncoding = TransferEncoding.EightBit,  // a link stays in one piece, also for who reads the file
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
    }
}
