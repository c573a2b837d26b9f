using Trailvex.Client.UI;

namespace Trailvex.Client.PlayerScreens;

/// <summary>Lists what gear is good at.</summary>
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
