/*
 * Refuses a player because the match is full; its message identifies it.
 */
namespace OskelShared.Package.Model.Multiplayer.Common;

public class MatchAtMaxCapacityException() : AuthorizationException(DefaultMessage)
{
    public const string DefaultMessage = "This game is already full.";
}
