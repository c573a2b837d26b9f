using Newtonsoft.Json;

namespace OskelShared.Package.Model.Economy.Crafting;

/// <summary>A recipe with its own display data.</summary>
public class GearModCraftingRecipe : CraftingRecipe, IGameDataAssetReferenceCached
{
    [JsonIgnore] public new string Name = "";
    [JsonIgnore] public SpriteAssetReference? ImageReference;

    /// <summary>The gear that the recipe's details refer to.</summary>
    [JsonIgnore] public Gear? ReferenceGear;

    public virtual FrameTask ReleaseCached() => ImageReference?.ReleaseCached() ?? FrameTask.CompletedTask;
}
