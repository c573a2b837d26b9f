using Trailvex.Client.Host;
using Trailvex.Client.UI;
using static Trailvex.Client.Map.MapSummaryPVC;
using static Trailvex.Client.Map.PathroverMapFsm;

namespace Trailvex.Client.Map;

// Follows the controller's state machine, and closes a map that has expired.
public partial class PathroverMapView
{
    private bool showingExpiryModal;

    /// <summary>The expired map that the player has closed. The next one can be late: the phone's clock may be ahead, or the signal away.</summary>
    private static string? closedMap;

    private readonly QuietRenewal nextMap = new(pause: TimeSpan.FromSeconds(15));
    private readonly EMapState firstState = EMapState.CheckForWeekly;
    private EMapState lastState;

    /// <summary>The expired map on which the rewards of an obstacle that was destroyed in time have been offered once more.</summary>
    private string? mapOfLastClaim;

    public void OnStateChangedHandler(EMapState state)
    {
        log.Info($"{nameof(OnStateChangedHandler)}: {lastState} to {state}");
        if (state == lastState)
            return;
        switch (state)
        {
            case EMapState.CheckForWeekly:
                OnStateChangedCheckForExpiration().Forget();
                break;
            case EMapState.Idle:
                OnStateChangedIdle();
                break;
            case EMapState.Traveling:
                OnStateChangedTraveling();
                break;
            case EMapState.Arrived:
                OnStateChangedArrived();
                break;
            default:
                throw new ArgumentOutOfRangeException(nameof(state), state, null);
        }
        lastState = state;
    }

    public void OnStateChangedIdle()
    {
        log.Info(nameof(OnStateChangedIdle));
        PathroverMapController.SetNextState(EMapState.Traveling);
    }

    public void OnStateChangedTraveling() => log.Info(nameof(OnStateChangedTraveling));

    public void OnStateChangedArrived()
    {
        log.Info(nameof(OnStateChangedArrived));
        PathroverMapController.SetNextState(EMapState.Idle);
    }

    public FrameTask ForceStateChangedCheckForExpiration() => OnStateChangedCheckForExpiration();

    /// <summary>Waits for the next check while an encounter or a popup is open, which would otherwise stay over the new map.</summary>
    public async FrameTask OnStateChangedCheckForExpiration()
    {
        if (mainView.findRunScreenPvc is not { ReadyForAction: true } home)
        {
            log.Warn("Main view is not ready, so we can't check for expiration yet.");
            return;
        }
        if (mapDetail is not { } map)
        {
            log.Warn("Map detail is null, so we can't check for expiration yet.");
            return;
        }
        if (showingExpiryModal || IsInEncounter || !home.IsInFront)
            return;

        log.Info(nameof(OnStateChangedCheckForExpiration));
        var secondsLeft = PathroverMapController.GetTimeLeft(map).TotalSeconds;
        if (PathroverMapController.IsMapExpired(map))
        {
            log.Info($"Map is expired... Time remaining in map: {secondsLeft}s");
            if (closedMap == map.InstanceId)
            {
                nextMap.TryStart(() => mainView.ShowNextMap(isAsked: false));
                return;
            }
            if (mapOfLastClaim != map.InstanceId && currentElement is MapNodeItem_Platform_Obstacle { detail.CanClaimRewards: true } destroyed)
            {
                mapOfLastClaim = map.InstanceId;
                await destroyed.OnClick();
                return; // the next check closes the map
            }
            await CloseExpiredMap(map);
            return;
        }
        log.Info($"Map is ongoing... Time remaining in map: {secondsLeft}s");
        PathroverMapController.SetNextState(PathroverMapController.GetCurrentMapElement(map) switch
        {
            PlatformConnectionDetail { Distance.Miles: <= 0 } => EMapState.Arrived,
            PlatformConnectionDetail => EMapState.Traveling,
            _ => EMapState.Idle,
        });
    }

    /// <summary>An expired map refuses every action, so a modal that was taken away opens again.</summary>
    private async FrameTask CloseExpiredMap(SingleplayerPathroverMapDetail map)
    {
        showingExpiryModal = true;
        try
        {
            var modal = await MapModal.Push<MapSummaryPVC, MapSummaryPV, EMapSummaryModalResult>(
                mainView.weeklySummaryPanelAsset, pvc => pvc.Setup(map, wasStrongholdDestroyed: false));
            var outcome = $"the incomplete map reset modal (displayed: {modal.Displayed}, result: {modal.Result})";
            await PaceConfigurationPopupController.PopPopupModalInstanceAsyncPublic(modal.Controller);
            if (modal.Result != EMapSummaryModalResult.Continue)
            {
                log.Warn($"The user cancelled {outcome}");
                return;
            }
            log.Info($"User successfully completed {outcome}");
            closedMap = map.InstanceId;
            await mainView.ResetMap();
        }
        finally
        {
            showingExpiryModal = false;
        }
    }
}
