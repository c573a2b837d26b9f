/*
 * Refuses newcomers to a running match, while its text still allows players who lost connection.
 */
namespace OskelShared.Package.Model.Multiplayer.Common;

public class MatchClosedToNewPlayersException() : AuthorizationException(DefaultMessage)
{
    public const string DefaultMessage = "This match is closed to new players. Players may only connect if they previously lost connection.";
}
