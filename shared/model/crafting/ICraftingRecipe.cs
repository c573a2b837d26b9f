namespace OskelShared.Package.Model.Economy.Crafting;

/// <summary>Marks recipes.</summary>
public interface ICraftingRecipe;
