/*
 * Refuses a player who isn't part of the match; FromCloseReason recognizes its message.
 */
namespace OskelShared.Package.Model.Multiplayer.Common;

public class InvalidMatchException() : AuthorizationException(DefaultMessage)
{
    public const string DefaultMessage = "Player does not belong in this match.";
}
