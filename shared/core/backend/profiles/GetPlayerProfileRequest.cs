/*
 * Asks for a player's profile, with ProfileConstraints choosing the parts.
 */
namespace OskelShared.Package.Core;

public class GetPlayerProfileRequest : BaseJsonObject
{
    public string? PlayFabId { get; set; }
    public PlayerProfileViewConstraints? ProfileConstraints { get; set; }
}
