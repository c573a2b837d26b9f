namespace Trailvex.Client;

/// <summary>Downloads pictures.</summary>
public class ImageCacheService : GameService<ImageCacheService>
{
    private static readonly ILog log = LogManager.GetLogger(nameof(ImageCacheService));

    /// <summary>None when there is no picture at this address.</summary>
    public FrameTask<Sprite?> RetrieveTexture(string? url) => throw new NotImplementedException();
}
