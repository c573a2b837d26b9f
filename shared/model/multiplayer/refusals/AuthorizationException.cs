namespace OskelShared.Package.Model.Multiplayer.Common;

/// <summary>
/// A game server has refused a player. The message is the close reason of the connection, which both sides compare
/// exactly.
/// </summary>
public class AuthorizationException(string message) : Exception(message)
{
    /// <summary>The exception for a close reason; null for any other text.</summary>
    public static AuthorizationException? FromCloseReason(string? reason) => reason switch
    {
        InvalidSessionTicketException.DefaultMessage => new InvalidSessionTicketException(),
        PlayerBannedException.DefaultMessage => new PlayerBannedException(),
        InvalidMatchException.DefaultMessage => new InvalidMatchException(),
        MatchClosedException.DefaultMessage => new MatchClosedException(),
        MatchClosedToNewPlayersException.DefaultMessage => new MatchClosedToNewPlayersException(),
        MatchAtMaxCapacityException.DefaultMessage => new MatchAtMaxCapacityException(),
        _ => null,
    };
}
