/*
 * Asks for a verification email; it carries a session ticket but no address.
 */
namespace OskelShared.Package.Model.Player;

public class SendVerificationEmailRequest : BaseJsonObject
{
    [Secret] public string? SessionTicket { get; set; }
}
