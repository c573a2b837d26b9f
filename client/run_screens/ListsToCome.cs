namespace Trailvex.Client;

// Stand-ins for the lists of client/player_screens. Whoever pushes the real one deletes its line here.
public class SkillListHandler : ListHandler { public ListItem CreateOrUpdateFromPool(SkillMetadata skillMetadata, InventoryItemInstance? itemInstance, bool showSeperator, bool showUpgrade) => base.CreateOrUpdateFromPool(); }
