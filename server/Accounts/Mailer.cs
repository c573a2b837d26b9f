using System.Net;
using System.Net.Mail;
using log4net;

namespace Trailvex.Server;

/// <summary>Sends mails to a mail server, or writes them into files beside the database.</summary>
internal sealed class Mailer(GameServiceOptions options)
{
    private static readonly ILog log = LogManager.GetLogger(nameof(Mailer));

    /// <summary>Returns at once. The log names the file, never what is in it.</summary>
    public void Send(string address, string subject, string text) => Task.Run(async () =>
    {
        using var mail = new MailMessage(options.Mail?.From ?? "trailvex@localhost", address, subject, text);
        using var client = new SmtpClient();
        if (options.Mail is { } server)
        {
            (client.Host, client.Port, client.EnableSsl) = (server.Host, server.Port, server.User != null);
            client.Credentials = server.User != null ? new NetworkCredential(server.User, server.Password) : null;
            await client.SendMailAsync(mail);
        }
        else
        {
            var folder = Path.GetFullPath(Path.Combine(options.DataFolder, "mail"));
            Directory.CreateDirectory(folder);
            (client.DeliveryMethod, client.PickupDirectoryLocation) = (SmtpDeliveryMethod.SpecifiedPickupDirectory, folder);
            client.Send(mail);
            log.Info($"A mail lies in {folder}.");
        }
    }).Forget();
}
