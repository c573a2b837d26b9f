using Trailvex.Client.Datastore;
using Trailvex.Client.Events;
using Trailvex.Client.Host;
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
using Trailvex.Client.Utility;

namespace Trailvex.Client.Map;

/// <summary>The map that the player travels on.</summary>
public partial class PathroverMapController : GameController<PathroverMapController>, IBootstrapController, IDisposableController
{
    private static readonly ILog log = LogManager.GetLogger(nameof(PathroverMapController));

    private FrameTask<SingleplayerPathroverMapDetail?>? cachedMapTask;

    public List<BootstrappingOperation> CreateOperations() =>
        [new(BootstrappingOperationPhase.Regular, async FrameTask () => await GetLocalMapDetail(ignoreCache: true), nameof(GetLocalMapDetail), 1, false)];

    public FrameTask Dispose()
    {
        cachedMapTask = null;
        return FrameTask.CompletedTask;
    }

    /// <summary>None when the backend refuses.</summary>
    public async FrameTask<SingleplayerPathroverMapDetail?> GetLocalMapDetail(bool ignoreCache = false)
    {
        log.Info($"{nameof(PathroverMapController)}{nameof(GetLocalMapDetail)}: Ignore Cache: {ignoreCache}");
        if (ignoreCache || cachedMapTask == null)
            cachedMapTask = GetCurrentMap();
        return await cachedMapTask.Value;
    }

    private static async FrameTask<SingleplayerPathroverMapDetail?> GetCurrentMap()
    {
        try
        {
            var map = (await PathroverMapService.Instance.GetCurrentMap()).MapDetail;
            map?.Player?.Owner = ThisClientEternalPlayerContext.Instance;
            return map;
        }
        catch (RequestErrorException e)
        {
            log.Fatal("Unsupported", new UnhandledRequestErrorException(e));
            return null;
        }
    }
}
