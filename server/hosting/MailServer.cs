/*
 * Holds a mail server's address, the sender and an optional sign-in.
 */
namespace Trailvex.Server;

public sealed record MailServer(string Host, int Port, string From, string? User = null, string? Password = null)
{
    /// <summary>
    /// Replaces the record's generated text, which would include the password.
    /// </summary>
    public override string ToString() => $"{Host}:{Port}";
}
