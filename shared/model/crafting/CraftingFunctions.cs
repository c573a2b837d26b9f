/*
 * Declares the cloud function that takes a CraftingRequest and returns a CraftingResponse.
 */
namespace OskelShared.Package.Model.Economy.Crafting;

public static class CraftingFunctions
{
    public static readonly CloudFunction<CraftingRequest, CraftingResponse> CraftItem = new();
}
