using Trailvex.Client.UI;

namespace Trailvex.Client.RunScreens;

/// <summary>Everybody in a battle, and who is using a skill.</summary>
public class PooledBattleRoleListHandler : PooledPlayerListHandler
{
    public virtual BattleRoleListItem CreateOrUpdateFromPool(PlayerDetail player)
    {
        var item = (BattleRoleListItem)CreateOrUpdateFromPool(player.DisplayName ?? "", player.TitleId ?? "");
        item.Dress(player);
        return item;
    }
}
