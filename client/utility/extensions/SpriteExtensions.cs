namespace Trailvex.Client.Utility;

public static class SpriteExtensions
{
    /// <summary>Null for what has no picture.</summary>
    public static async FrameTask<Sprite?> LoadIfAny(this SpriteAssetReference? reference) => reference == null ? null : await reference.LoadCached();
}
