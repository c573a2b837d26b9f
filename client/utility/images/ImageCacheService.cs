using Trailvex.Client.Datastore;
using Trailvex.Client.Events;
using Trailvex.Client.Host;
using Trailvex.Client.Map;
using Trailvex.Client.Matchmaking;
using Trailvex.Client.Missions;
using Trailvex.Client.Player;
using Trailvex.Client.PlayerScreens;
using Trailvex.Client.Run;
using Trailvex.Client.RunScreens;
using Trailvex.Client.Screens;
using Trailvex.Client.Services;
using Trailvex.Client.Social;
using Trailvex.Client.Store;
using Trailvex.Client.UI;

namespace Trailvex.Client.Utility;

/// <summary>Downloads pictures.</summary>
public class ImageCacheService : GameService<ImageCacheService>
{
    private static readonly ILog log = LogManager.GetLogger(nameof(ImageCacheService));

    /// <summary>None when there is no picture at this address.</summary>
    public async FrameTask<Sprite?> RetrieveTexture(string? url)
    {
        try
        {
            return Sprite.FromBytes(await Device.Network.GetAsync(url!));
        }
        catch (HttpRequestException e)
        {
            log.Error($"Error downloading texture: {e.Message}");
        }
        catch (Exception e)
        {
            log.Error($"There is no picture at {url}.", e);
        }

        return null;
    }
}
