/*
 * Fetches a picture's bytes over the network and decodes them into a Sprite. An exception from
 * either step is logged and turned into null, so callers test the result.
 */
using Trailvex.Client.Host;

namespace Trailvex.Client.Utility;

/// <summary>Downloads pictures.</summary>
public class ImageCacheService : GameService<ImageCacheService>
{
    private static readonly ILog log = LogManager.GetLogger(nameof(ImageCacheService));

    /// <summary>Null when there is no picture at this address.</summary>
    public async FrameTask<Sprite?> RetrieveTexture(string? url)
    {
        try
        {
            return Sprite.FromBytes(await Device.Network.GetAsync(url!));
        }
        catch (HttpRequestException e)
        {
            // Logs just the message, without the stack trace that the general case below includes.
            log.Error($"Error downloading texture: {e.Message}");
        }
        catch (Exception e)
        {
            log.Error($"There is no picture at {url}.", e);
        }

        return null;
    }
}
