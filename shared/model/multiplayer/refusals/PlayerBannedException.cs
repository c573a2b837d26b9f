/*
 * Refuses a banned player; the constant message doubles as the close reason.
 */
namespace OskelShared.Package.Model.Multiplayer.Common;

public class PlayerBannedException() : AuthorizationException(DefaultMessage)
{
    public const string DefaultMessage = "Player is currently banned.";
}
