/*
 * Describes a remote participant from authored values and takes the character from the inherited
 * CreateNewContext. The gear comes from an asset reference, so LoadCachedAssetReferencesAsync has
 * to finish before the character is created.
 */
using Trailvex.Client.Utility;

namespace Trailvex.Client.Run;

/// <summary>A simulated remote human who stands still.</summary>
public class RemoteHumanPlayer : LocalSimConfig.Player
{
    [Authored] private string titleID = "";
    [Authored] private string displayName = "";
    [Authored] private GearAssetReference gearRef = null!;
    /// <summary>
    /// Selects gearLevel as the level to show. When off, the first entry of the gear's GearLevels
    /// is used, which needs loaded gear with at least one level.
    /// </summary>
    [Authored] private bool overrideGearLevel;
    [Authored] private int gearLevel = 1;

    public override string TitleID => titleID;
    public override string DisplayName => displayName;
    public override Gear? Gear => gearRef.Cached;

    /// <summary>For display only: the battle uses level 1.</summary>
    public override int GearLevel => overrideGearLevel ? gearLevel : Gear!.GearLevels[0].Level;

    public override async FrameTask LoadCachedAssetReferencesAsync() => await gearRef.LoadCached();
    public override FrameTask ReleaseCachedAssetReferencesAsync() => gearRef.ReleaseCached();
}
