using Trailvex.Client.UI;

namespace Trailvex.Client.PlayerScreens;

/// <summary>Lists the skills of a piece of gear.</summary>
public class SkillListHandler : ListHandler
{
    /// <param name="skillMetadata">Null for an empty slot.</param>
    /// <param name="itemInstance">The player's gear instance; when null, the skill is shown at level 1.</param>
    /// <param name="showUpgrade">Also shows the effect at the next level.</param>
    public SkillListItem CreateOrUpdateFromPool(SkillMetadata? skillMetadata, InventoryItemInstance? itemInstance, bool showSeperator, bool showUpgrade)
    {
        var row = (SkillListItem)CreateOrUpdateFromPool();
        row.Setup(skillMetadata, itemInstance, false, showUpgrade);
        return row;
    }

    /// <summary>Lists the gear's skills at the instance's level.</summary>
    public void ShowSkills(Gear? gear, InventoryItemInstance? itemInstance, bool showUpgrade)
    {
        DespawnAll();
        foreach (var skill in gear?.GatherSkillsMetadatas(itemInstance.GetGearLevelOrOne()) ?? [])
            CreateOrUpdateFromPool(skill, itemInstance, showSeperator: true, showUpgrade);
    }
}
