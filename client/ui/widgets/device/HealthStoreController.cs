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
using Trailvex.Client.Utility;

namespace Trailvex.Client.UI;

/// <summary>Reads the health store of phones that have one. This platform has none, so it takes itself away.</summary>
public class HealthStoreController : Component
{
    private static readonly ILog log = LogManager.GetLogger(nameof(HealthStoreController));

    protected override void Awake()
    {
        log.Debug("There is no health store on this platform.");
        SceneObject.Destroy(SceneObject);
    }
}
