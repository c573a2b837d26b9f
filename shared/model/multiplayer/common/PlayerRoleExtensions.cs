/*
 * Maps player roles to the type names used for NFT gear.
 */
namespace OskelShared.Package.Model.Multiplayer.Common;

public static class PlayerRoleExtensions
{
    public const string NftRoleTypeAttacker = "DMG";
    public const string NftRoleTypeDefender = "BLOCK";
    public const string NftRoleTypeHealer = "HEAL";
    /// <summary>
    /// Equal to the attacker's name, so "DMG" can't be mapped back to one role. A role without its
    /// own case also gets it.
    /// </summary>
    public const string NftRoleTypeNone = "DMG";

    public static string ToNftGearTypeName(this PlayerRole role) => role switch
    {
        PlayerRole.Attacker => NftRoleTypeAttacker,
        PlayerRole.Defender => NftRoleTypeDefender,
        PlayerRole.Healer => NftRoleTypeHealer,
        _ => NftRoleTypeNone,
    };
}
