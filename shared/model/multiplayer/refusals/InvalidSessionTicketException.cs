/*
 * Refuses an invalid or expired session ticket; FromCloseReason restores it from the constant
 * message.
 */
namespace OskelShared.Package.Model.Multiplayer.Common;

public class InvalidSessionTicketException() : AuthorizationException(DefaultMessage)
{
    public const string DefaultMessage = "Your session ticket is either invalid or expired.";
}
