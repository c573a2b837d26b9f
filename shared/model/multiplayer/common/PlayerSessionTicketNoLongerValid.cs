namespace OskelShared.Package.Model.Multiplayer.Common;

/// <summary>The server's notice that the player's session has ended.</summary>
public class PlayerSessionTicketNoLongerValid : BaseJsonObject
{
    public static readonly PlayerSessionTicketNoLongerValid Instance = new();
}
