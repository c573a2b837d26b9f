namespace Trailvex.Client.PlayerScreens;

/// <summary>A gear definition and the player's instance of it.</summary>
/// <param name="Item">Null for gear that the player doesn't own.</param>
public record ItemGear(InventoryItemInstance? Item, Gear Gear);
