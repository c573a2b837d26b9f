namespace Trailvex.Client.PlayerScreens;

/// <summary>A kind of gear, with the player's own piece of it.</summary>
/// <param name="Item">None for gear that the player doesn't own.</param>
public record ItemGear(InventoryItemInstance? Item, Gear Gear);
