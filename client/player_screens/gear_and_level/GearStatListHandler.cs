/*
 * Lists a gear's stats by clearing the previous gear's rows and then filling one pooled row for
 * each stat.
 */
using Trailvex.Client.UI;

namespace Trailvex.Client.PlayerScreens;

public class GearStatListHandler : ListHandler
{
    public void CreateOrUpdateFromPool(GearStat stat) => ((GearStatListItem)CreateOrUpdateFromPool()).Fill(stat).Forget();

    public void ShowStats(Gear gear)
    {
        DespawnAll();
        foreach (var stat in gear.Stats)
            CreateOrUpdateFromPool(stat);
    }
}
