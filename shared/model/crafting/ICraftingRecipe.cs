/*
 * Marks a type as a crafting recipe and asks nothing more of it.
 */
namespace OskelShared.Package.Model.Economy.Crafting;

public interface ICraftingRecipe;
