namespace OskelShared.Package.Core;

/// <summary>A player's session.</summary>
public class LoginResult : BaseJsonObject
{
    /// <summary>The account; the player within this game is <see cref="EntityToken"/>'s entity.</summary>
    public string? PlayFabId { get; set; }

    [Secret] public string? SessionTicket { get; set; }
    public EntityTokenResponse? EntityToken { get; set; }
    public GetPlayerCombinedInfoResultPayload? InfoResultPayload { get; set; }
    public bool NewlyCreated { get; set; }

    /// <summary>The previous login; null at the first.</summary>
    public DateTime? LastLoginTime { get; set; }
}
