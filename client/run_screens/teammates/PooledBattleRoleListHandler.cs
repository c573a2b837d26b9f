/*
 * Supplies the row and the tile template to the base class's pool, then dresses each tile the pool
 * hands back.
 */
using Trailvex.Client.UI;

namespace Trailvex.Client.RunScreens;

/// <summary>Lists the players of a battle with their active skills.</summary>
public class PooledBattleRoleListHandler : PooledPlayerListHandler, ILayout<PooledBattleRoleListHandler>
{
    public static Element Layout(PooledBattleRoleListHandler v)
    {
        var row = Ui.Row().AlignTo(Align.Center).Gap(12);
        (v.ContentRoot, v.Template) = (row.Transform, Ui.Template<BattleRoleListItem>());
        return row;
    }

    public virtual BattleRoleListItem CreateOrUpdateFromPool(PlayerDetail player)
    {
        // The cast relies on Layout having made Template from BattleRoleListItem. A null name or
        // id becomes an empty string.
        var item = (BattleRoleListItem)CreateOrUpdateFromPool(player.DisplayName ?? "", player.TitleId ?? "");
        item.Dress(player);
        return item;
    }
}
