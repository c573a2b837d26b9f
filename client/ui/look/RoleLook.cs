/*
 * Maps a player's role to one of four shared looks, which supply the icon and colours for drawing
 * it.
 */
namespace Trailvex.Client.UI;

/// <summary>A role's icon, colour and card tint.</summary>
public record RoleLook(string Icon, Color Color, Color Tint)
{
    public static readonly RoleLook Striker = new("bolt", Palette.Berry, Palette.StrikerTint);
    public static readonly RoleLook Guard = new("shield", Palette.Teal, Palette.GuardTint);
    public static readonly RoleLook Mender = new("sprout", Palette.Plum, Palette.MenderTint);
    public static readonly RoleLook Scout = new("hide", Palette.InkSoft, Palette.ScoutTint);

    /// <summary>
    /// A null role yields a null RoleType, which matches no named arm and so gets Scout, as does
    /// any other type.
    /// </summary>
    public static RoleLook Of(Role? role) => role?.RoleType switch
    {
        PlayerRole.Attacker => Striker,
        PlayerRole.Defender => Guard,
        PlayerRole.Healer => Mender,
        _ => Scout,
    };
}
