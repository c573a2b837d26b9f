using Trailvex.Client.Host;
using Trailvex.Client.Player;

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
