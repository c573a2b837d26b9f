namespace Trailvex.Client.Utility;

/// <summary>
/// Loads a sprite through its reference's LoadCached, skipping the call without a reference.
/// </summary>
public static class SpriteExtensions
{
    /// <summary>Null for a null reference.</summary>
    public static async FrameTask<Sprite?> LoadIfAny(this SpriteAssetReference? reference) => reference == null ? null : await reference.LoadCached();
}
