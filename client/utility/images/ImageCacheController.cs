using Trailvex.Client.Host;

namespace Trailvex.Client.Utility;

/// <summary>Caches downloaded images for the session.</summary>
public class ImageCacheController : GameController<ImageCacheController>, IInitializableController
{
    private static readonly ILog log = LogManager.GetLogger(nameof(ImageCacheController));

    private Dictionary<string, Sprite> imageCache = [];

    public void Initialize() => imageCache = [];

    /// <summary>The picture of this id, downloading it first when needed; null when that fails.</summary>
    public async FrameTask<Sprite?> GetSprite(string uniqueId, string? url)
    {
        if (GetSpriteIfDownloaded(uniqueId) is { } known)
            return known;

        var sprite = await ImageCacheService.Instance.RetrieveTexture(url);
        if (sprite == null)
        {
            log.Error($"There was a problem downloading the image at {url}! Cannot create sprite.");
            return null;
        }

        imageCache.TryAdd(uniqueId, sprite);
        return sprite;
    }

    /// <summary>The picture of a collectible item; null for any other item, and for one without a picture of its own.</summary>
    public async FrameTask<Sprite?> GetSprite(InventoryItemInstance? itemInstance) =>
        itemInstance?.GetGearNftDetails() is { ImageUrl: { Length: > 0 } url } ? await GetSprite(itemInstance.InstanceId!, url) : null;

    public Sprite? GetSpriteIfDownloaded(string uniqueId) => imageCache.GetValueOrDefault(uniqueId);
}
