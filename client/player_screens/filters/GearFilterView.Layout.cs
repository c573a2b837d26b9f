/*
 * Lays out the gear tab's filter sheet: role and quality filters, then three orders.
 * FilterSheet.Order selects the first, so the list starts sorted by level, while RemoveSort falls
 * back to sorting by name.
 */
namespace Trailvex.Client.PlayerScreens;

public partial class GearFilterView : ILayout<GearFilterView>
{
    public static Element Layout(GearFilterView v)
    {
        var quality = FilterSheet.Section(
            "Quality",
            FilterSheet.Filter("bag", "Everyday", new QualityFilter { quality = GearQuality.Basic }),
            FilterSheet.Filter("star", "Elemental", new QualityFilter { quality = GearQuality.Elemental }));
        // OnEnable switches this object on or off, so it has to be set before the view is enabled.
        v.qualitySection = quality.Object;
        return FilterSheet.Build(
            v,
            FilterSheet.Section("Role", Role("bolt", "Striker", "Attacker"), Role("shield", "Guard", "Defender"), Role("sprout", "Mender", "Healer")),
            quality,
            FilterSheet.Order(
                v,
                ("trophy", "Level", new GearSorter { sortMode = GearSorter.SortMode.Level }),
                ("arrow-up", "Ready to upgrade", new GearSorter { sortMode = GearSorter.SortMode.Upgrade }),
                ("heart", "Health", new GearSorter { sortMode = GearSorter.SortMode.Energy })));
    }

    /// <summary>
    /// The text is what the player reads and the role is the asset's name: "Striker" filters by
    /// roles/Attacker.
    /// </summary>
    private static Element Role(string icon, string text, string role) =>
        FilterSheet.Filter(icon, text, new RoleFilter { role = Assets.Get<Role>($"roles/{role}") });
}
