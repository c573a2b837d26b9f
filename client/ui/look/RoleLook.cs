using Trailvex.Client.Datastore;
using Trailvex.Client.Events;
using Trailvex.Client.Host;
using Trailvex.Client.Map;
using Trailvex.Client.Matchmaking;
using Trailvex.Client.Missions;
using Trailvex.Client.Player;
using Trailvex.Client.PlayerScreens;
using Trailvex.Client.Run;
using Trailvex.Client.RunScreens;
using Trailvex.Client.Screens;
using Trailvex.Client.Services;
using Trailvex.Client.Social;
using Trailvex.Client.Store;
using Trailvex.Client.Utility;

namespace Trailvex.Client.UI;

/// <summary>How a role is told from the others: by its sign, its colour, and the tint of its cards.</summary>
public record RoleLook(string Icon, Color Color, Color Tint)
{
    public static readonly RoleLook Striker = new("bolt", Palette.Berry, Palette.StrikerTint);
    public static readonly RoleLook Guard = new("shield", Palette.Teal, Palette.GuardTint);
    public static readonly RoleLook Mender = new("sprout", Palette.Plum, Palette.MenderTint);
    public static readonly RoleLook Scout = new("hide", Palette.InkSoft, Palette.ScoutTint);

    public static RoleLook Of(Role? role) => role?.RoleType switch
    {
        PlayerRole.Attacker => Striker,
        PlayerRole.Defender => Guard,
        PlayerRole.Healer => Mender,
        _ => Scout,
    };
}
