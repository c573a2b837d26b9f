namespace Trailvex.Client.Run;

/// <summary>The variables in which graphs and screens find one of the other runners.</summary>
public class RemotePlayerVariables
{
    /// <summary>The player's id; empty while the slot is free.</summary>
    public StringReference Remote_ID = new();

    /// <summary>The <see cref="RunPace"/> as a number.</summary>
    public IntReference Remote_Pace = new();

    /// <summary>The name of the <see cref="PlayerRole"/>.</summary>
    public StringReference Remote_Role = new();

    internal bool IsFree => string.IsNullOrEmpty(Remote_ID.Value);

    internal void Fill(PlayerDetail player)
    {
        Remote_ID.Value = player.TitleId;
        Remote_Pace.Value = (int)player.Pace;
        Remote_Role.Value = RoleNameOf(player);
    }

    internal void Clear()
    {
        Remote_ID.Value = null;
        Remote_Pace.Value = 0;
        Remote_Role.Value = null;
    }

    internal static string RoleNameOf(BasePlayerDetail player) => (player.Role2?.RoleType ?? PlayerRole.None).ToString();
}
