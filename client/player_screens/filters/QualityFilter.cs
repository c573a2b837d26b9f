/*
 * Splits gear by its IsNft flag: Basic keeps gear without it, Elemental keeps gear with it, and an
 * undefined value keeps nothing.
 */
using System.Collections;

namespace Trailvex.Client.PlayerScreens;

/// <summary>Keeps either basic or collectible gear.</summary>
public class QualityFilter : IFilter
{
    internal GearQuality quality;

    public IEnumerable ApplyFilter(IEnumerable list) => list.Cast<ItemGear>().Where(entry => quality switch
    {
        GearQuality.Basic => !entry.Gear.IsNft,
        GearQuality.Elemental => entry.Gear.IsNft,
        _ => false,
    });
}
