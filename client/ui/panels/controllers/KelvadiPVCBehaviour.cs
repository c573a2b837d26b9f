/*
 * Adds what the game's screens share to a panel controller: references to singleton controllers, a
 * redraw when the live events change, and a tutorial check on each appearance. Awake fills the
 * references, ViewWillAppear subscribes to the events cache, and both ViewDidDisappear and
 * OnDestroy unsubscribe. Once the view has appeared, TryShowTutorial runs on its own unless the
 * lobby is in calibration. Subclasses draw events in ShowGameEvents, and must call the base
 * version of any lifecycle method they override, or this wiring is lost.
 */
using Trailvex.Client.Datastore;
using Trailvex.Client.Events;
using Trailvex.Client.Host;
using Trailvex.Client.Matchmaking;
using Trailvex.Client.Missions;
using Trailvex.Client.Player;
using Trailvex.Client.Run;
using Trailvex.Client.Services;
using Trailvex.Client.Store;

namespace Trailvex.Client.UI;

/// <summary>Base of the game's screen controllers: caches the common game controllers, and tries to show a tutorial each time the screen appears.</summary>
public class KelvadiPVCBehaviour<T> : PanelViewControllerBehaviour<T> where T : PanelViewBase
{
    /// <summary>
    /// Null until the first tutorial check. Each check looks the panel up again and overwrites
    /// this, even when none is found.
    /// </summary>
    protected TutorialPVC? tutorialPVC;
    protected MatchmakingController matchmakingController = null!;
    protected PlayerController playerController = null!;
    protected DownstreamController downstreamController = null!;
    protected ActiveRunController activeRunController = null!;
    protected GameDataController gameDataController = null!;
    protected LocalSimController localSimController = null!;
    protected TutorialController tutorialController = null!;
    protected PartyController partyController = null!;
    protected MissionAreasController missionAreasController = null!;
    protected QuestController questController = null!;
    protected PVCHelper pvcHelper = null!;
    protected BootstrapperController bootstrapperController = null!;
    protected PlayerCustomDataController playerCustomDataController = null!;
    protected ToastController toastController = null!;
    protected RewardsController rewardsController = null!;
    protected ClientServerVersionController clientServerVersionController = null!;
    protected LocalNotificationController localNotificationController = null!;
    protected EventsController eventsController = null!;

    /// <exception cref="OperationCanceledException">The player has logged out, or the game restarts: the screen's data is gone.</exception>
    public override async FrameTask ViewWillAppear()
    {
        // Checked before the base call and the subscription, so an ended session adds no handler.
        // The exception passes through the base controller's ShowAsync, which resets the state and
        // rethrows it unless the show itself was cancelled.
        GameSession.Token.ThrowIfCancellationRequested();
        await base.ViewWillAppear();
        eventsController.OnUpdatedGameEventsCache += OnGameEventsUpdated;
    }

    public override void ViewDidAppear()
    {
        base.ViewDidAppear();
        // The check is not awaited, so the show completes without waiting for the tutorial, and a
        // failure in it doesn't fail the show.
        if (!ShouldCancelForCalibration())
            TryShowTutorial().Forget();
    }

    public override void ViewDidDisappear()
    {
        base.ViewDidDisappear();
        eventsController.OnUpdatedGameEventsCache -= OnGameEventsUpdated;
    }

    /// <summary>Draws the live events again. Called when they have changed while the screen is shown.</summary>
    protected virtual FrameTask ShowGameEvents() => FrameTask.CompletedTask;

    /// <summary>Shows the first of the screen's tutorials that is due, on the tutorial stack.</summary>
    protected virtual async FrameTask TryShowTutorial()
    {
        tutorialPVC = await pvcHelper.GetTutorialPVC<TutorialPVC>(tutorialController.TutorialPanel);
        if (!tutorialPVC.Exists())
        {
            LogManager.GetLogger(GetType().Name).Error($"Failed to find the {nameof(TutorialPVC)}");
            return;
        }

        // Nothing is shown if the panel type is not a TutorialPanelType, has no tutorials, or
        // GetShowable returns null.
        if (PanelType is not TutorialPanelType { HasTutorials: true } type || tutorialController.GetShowable(type.Tutorials) is not { } tutorial)
            return;
        // Both assignments come before the redraw or push, so either path finds the new tutorial
        // in place.
        tutorialPVC.Context = tutorial;
        tutorialController.CurrentActive = tutorial;
        // If the tutorial stack already has a top panel, the tutorial is redrawn in place rather
        // than pushed again; only an empty stack gets a push.
        if (tutorialController.TutorialStack!.CurrentTopPanel != null)
            tutorialPVC.UpdateDisplay();
        else
            tutorialController.TutorialStack.Push(tutorialPVC);
    }

    /// <summary>Whether tutorials are suppressed because the lobby is in pace calibration, which has its own instructions.</summary>
    protected virtual bool ShouldCancelForCalibration() =>
        DataStore.Get<MissionAreasListHandler.ESpecializedLobbyState>(DataPaths.specializedLobbyPath)
            == MissionAreasListHandler.ESpecializedLobbyState.FTUEPaceCalibration;

    protected override void Awake()
    {
        // Each Instance below is read only once, so a singleton that is created or replaced later
        // is not picked up.
        base.Awake();
        matchmakingController = MatchmakingController.Instance;
        playerController = PlayerController.Instance;
        downstreamController = DownstreamController.Instance;
        activeRunController = ActiveRunController.Instance;
        gameDataController = GameDataController.Instance;
        localSimController = LocalSimController.Instance;
        tutorialController = TutorialController.Instance;
        partyController = PartyController.Instance;
        missionAreasController = MissionAreasController.Instance;
        questController = QuestController.Instance;
        pvcHelper = PVCHelper.Instance;
        bootstrapperController = BootstrapperController.Instance;
        playerCustomDataController = PlayerCustomDataController.Instance;
        toastController = ToastController.Instance;
        rewardsController = RewardsController.Instance;
        clientServerVersionController = ClientServerVersionController.Instance;
        localNotificationController = LocalNotificationController.Instance;
        eventsController = EventsController.Instance;
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        // Covers a screen that is destroyed while shown and so gets no ViewDidDisappear. After a
        // normal hide, this second removal does nothing.
        eventsController.OnUpdatedGameEventsCache -= OnGameEventsUpdated;
    }

    /// <summary>
    /// The new list is not passed on, so an override of ShowGameEvents has to fetch the events
    /// itself.
    /// </summary>
    private void OnGameEventsUpdated(List<GameEventDetail> gameEvents)
    {
        if (!GameSession.IsOver) // a restart empties the cache
            ShowGameEvents().Forget();
    }
}
