/*
 * Refuses everyone who meets a closed match, recognized by its message.
 */
namespace OskelShared.Package.Model.Multiplayer.Common;

public class MatchClosedException() : AuthorizationException(DefaultMessage)
{
    public const string DefaultMessage = "This match is closed.";
}
