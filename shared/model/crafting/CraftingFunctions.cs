namespace OskelShared.Package.Model.Economy.Crafting;

/// <summary>The cloud function of crafting.</summary>
public static class CraftingFunctions
{
    public static readonly CloudFunction<CraftingRequest, CraftingResponse> CraftItem = new();
}
