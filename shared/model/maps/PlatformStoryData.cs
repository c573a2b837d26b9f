/*
 * Holds the story of an obstacle: its texts, its form and two optional sprites. Title and body
 * exist once for the context of a barricade and once for that of a stronghold, and
 * CompatiblePlatformType tells which kind the story is for.
 */
using Newtonsoft.Json;

namespace OskelShared.Package.Model.PathroverMaps;

/// <summary>The story that a player reads at an obstacle.</summary>
public class PlatformStoryData : GameData, IGameDataAssetReferenceCached
{
    [JsonIgnore] public SpriteAssetReference? FlavorSprite;
    public string FlavorString = "";
    public EPlatformStoryMode PlatformStoryMode;
    public ECompatiblePlatformType CompatiblePlatformType;
    [BarricadeMapNodeContext, TextValue] public IValue? BarricadeStoryTitleValue;
    [StrongholdMapNodeContext, TextValue] public IValue? StrongholdStoryTitleValue;
    [BarricadeMapNodeContext, TextValue] public IValue? BarricadeStoryBodyValue;
    [StrongholdMapNodeContext, TextValue] public IValue? StrongholdStoryBodyValue;
    [JsonIgnore] public SpriteAssetReference? PmPortraitSprite;

    /// <summary>
    /// OfType also drops nulls, so a sprite that is not set is skipped. The returned task completes
    /// when both releases have.
    /// </summary>
    public virtual FrameTask ReleaseCached() => FrameTask.WhenAll(
        new[] { FlavorSprite, PmPortraitSprite }.OfType<SpriteAssetReference>().Select(reference => reference.ReleaseCached()));
}
