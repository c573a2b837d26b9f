using Trailvex.Client.Datastore;
using Trailvex.Client.Host;
using Trailvex.Client.Services;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Map;

/// <summary>One drawn map: hands its items their state, moves the pin and holds the map's input lock.</summary>
public partial class PathroverMapView : Component
{
    private static readonly ILog log = LogManager.GetLogger(nameof(PathroverMapView));

    internal PathroverMap data = null!;

    /// <summary>The map's name for players.</summary>
    internal string title = "";

    internal PlayerPin mapPinPrefab = null!;

    /// <summary>In shares of a path per second, whatever its length.</summary>
    internal float tweenSpeed = 0.5f;

    /// <summary>Every platform, path and milestone by its element id. A path comes before its milestones, which read its state.</summary>
    internal MapElementDict elementsDict = [];

    internal PathroverMapMainView mainView = null!;

    public PlayerPin mapPin { get; private set; } = null!;
    public RectTransform rectTransform => Transform;
    public SingleplayerPathroverMapDetail? mapDetail => Controller.CachedMapDetail;
    public SingleplayerPathroverMapDetail? lastMapDetail => Controller.LastMapDetail;
    public MapElementItem currentElement => elementsDict[mapDetail!.Player!.CurrentMapElementId!];

    /// <summary>Null for a player who hasn't left the start.</summary>
    public MapElementItem? previousElement => elementsDict.GetValueOrDefault(mapDetail!.Player!.PreviousMapElementId ?? "");

    /// <summary>An encounter is open, or waits for home to be in front.</summary>
    public bool IsInEncounter { get; private set; }

    public bool BlockInputs => DataStoreValues.BlockMapInputs;

    /// <summary>False while input is locked, while a travel waits at a milestone, and while the map is covered.</summary>
    public bool AcceptsTaps => !BlockInputs && tweener == null && mainView.fadeGroup.Alpha < 1;

    /// <exception cref="OperationCanceledException">The game has restarted under a flow that was still waiting.</exception>
    internal MapActionQueueManager actionQueue =>
        this.Exists() && Controller.actionQueue is { } queue ? queue : throw new OperationCanceledException("The map has been closed.");

    private static PathroverMapController Controller => PathroverMapController.Instance;

    /// <summary>Called once, after <see cref="mainView"/> has been set.</summary>
    public void Initialize()
    {
        log.Info(nameof(Initialize));
        Controller.fsm!.OnStateChanged += OnStateChangedHandler;
        Controller.OnMapDetailUpdated += OnMapDetailUpdatedHandler;
        if (mapDetail == null)
            return;
        OnStateChangedHandler(firstState);
        OnMapDetailUpdatedHandler(mapDetail);
        mapPin = SceneObject.Instantiate(mapPinPrefab, Transform);
    }

    public void OnMapDetailUpdatedHandler(SingleplayerPathroverMapDetail? updatedMapDetail)
    {
        log.Info(nameof(OnMapDetailUpdatedHandler));
        if (updatedMapDetail != null)
            InitializeAllElements(updatedMapDetail);
    }

    public void InitializeAllElements(SingleplayerPathroverMapDetail updatedMapDetail)
    {
        foreach (var item in elementsDict.Values)
        {
            if (updatedMapDetail.NodeMap.TryGetValue(item.Id, out var detail))
                item.Initialize(detail);
        }
        travel?.Connector.SetProgress(travel.Percent); // Initialize has just reset the connector to its last-seen progress
    }

    public MapElementItem? GetNextMapElement(int toIndex) => elementsDict.GetValueOrDefault(mapDetail?.Player?.CurrentMapElementId ?? "") switch
    {
        PlatformConnector connector => connector.endPlatform,
        MapNodeItem_Platform platform => platform.connectorsTo.ElementAtOrDefault(toIndex),
        _ => null,
    };

    public FrameTask ViewWillAppear()
    {
        stopTween = false;
        return FrameTask.NextFrame();
    }

    public void ViewWillDisappear() => ForceStopTweenAnimation();

    public void ViewDidDisappear() => ForceStopTweenAnimation();

    /// <summary>The lock is a flag, not a count.</summary>
    public void LockInputs()
    {
        if (BlockInputs)
        {
            log.Debug($"{nameof(LockInputs)}: Input already locked");
            return;
        }
        DataStoreValues.ReadyForItemUse = false;
        log.Info($"{nameof(LockInputs)}: locking input");
        DataStoreValues.BlockMapInputs = true;
        WWiseHelper.PostEventWithoutCallback(mainView.playerMoveSfx);
    }

    public void UnlockInputs()
    {
        if (!BlockInputs)
        {
            log.Debug($"{nameof(UnlockInputs)}: Input already unlocked");
            return;
        }
        DataStoreValues.ReadyForItemUse = true;
        log.Info($"{nameof(UnlockInputs)}: releasing input lock");
        DataStoreValues.BlockMapInputs = false;
        WWiseHelper.PostEventWithoutCallback(mainView.playerStopSfx);
    }

    /// <summary>
    /// Starts the encounter when home is in front, or not at all when the player leaves home before that. Does nothing while another encounter is
    /// running. An input lock that the encounter leaves behind is released.
    /// </summary>
    /// <param name="usesItems">Also waits until the map can take item use.</param>
    internal async FrameTask RunEncounter(Func<FrameTask> encounter, bool usesItems = false)
    {
        if (IsInEncounter)
            return;
        IsInEncounter = true;
        try
        {
            var home = mainView.findRunScreenPvc!;
            await FrameTask.WaitUntil(() => !home.IsVisible || (home.IsInFront && (!usesItems || DataStoreValues.ReadyForItemUse)), DestroyToken)
                .InThisSession(); // a travel that ends during a restart still clicks its node
            if (!home.IsVisible)
                return;
            await encounter();
            LocalNotificationController.Instance.RescheduleMapReminders().Forget(); // home scheduled them before the encounter
        }
        finally
        {
            IsInEncounter = false;
            ReleaseIdleLock();
        }
    }

    protected override void OnDestroy()
    {
        if (!PathroverMapController.InstanceExists)
            return;
        Controller.fsm?.OnStateChanged -= OnStateChangedHandler;
        Controller.OnMapDetailUpdated -= OnMapDetailUpdatedHandler;
    }

    /// <summary>Leaves the lock to a travel that is running, and to the view that has replaced this one.</summary>
    private void ReleaseIdleLock()
    {
        if (this.Exists() && tweener == null && BlockInputs)
            UnlockInputs();
    }

    public class MapElementDict : SerializedDictionary<string, MapElementItem>;
}
