using System.Numerics;
using Trailvex.Client.Host;
using Trailvex.Client.Screens;
using Trailvex.Client.Services;
using Trailvex.Client.Store;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Map;

/// <summary>The map tab of the home screen: builds the view of the current map, labels it, and replaces it when the map is over.</summary>
public partial class PathroverMapMainView : Component
{
    private const float MoveSeconds = 0.25f;
    private const int NewMapPopupMilliseconds = 2000;

    private static readonly ILog log = LogManager.GetLogger(nameof(PathroverMapMainView));

    internal PanelTypeAssetReference weeklySummaryPanelAsset = new(MapPanels.ExpiredMapSummary);
    internal PanelTypeAssetReference strongholdClearedPanelAsset = new(MapPanels.ClearedMapSummary);
    internal PanelTypeAssetReference findRunScreenAsset = new(HomePanels.Home);
    internal ScrollView mapRoot = null!;

    /// <summary>Covers the map at alpha 1.</summary>
    internal CanvasGroup fadeGroup = null!;

    internal SceneObject choosePathSubview = null!;
    internal RectTransform choosePathLabel = null!;
    internal Label mapTimeLeftLabel = null!;
    internal Label mapDistanceTraveledLabel = null!;
    internal CanvasGroup newMapUnlockedPopup = null!;
    internal Label newMapTitle = null!;
    internal Button returnToPinButton = null!;
    internal TutorialHighlighter pinFrame = null!;
    internal SoundEvent playerMoveSfx = Parts.Sound("Map_Move");
    internal SoundEvent playerStopSfx = Parts.Sound("Map_Stop");
    internal SoundEvent mapResetSfx = Parts.Sound("Map_Reset");

    /// <summary>The home screen may appear again while a view is being built or replaced.</summary>
    private readonly TurnQueue builds = new();

    private bool isInitialized;

    /// <summary>The instance id of the map that the view was built for. The player's map may be renewed while another screen is open.</summary>
    private string? builtMap;

    /// <summary>Seconds since the time left was last shown.</summary>
    private float elapsed;

    /// <summary>Seconds of the last frame.</summary>
    private float dt;

    public MapSummaryPVC? weeklySummaryPVC { get; private set; }
    public MapSummaryPVC? strongholdClearedPVC { get; private set; }
    public FindRunScreenPVC? findRunScreenPvc { get; private set; }
    public FindRunScreenPV findRunScreen { get; private set; } = null!;

    /// <summary>Null after a failed initialisation and during a reset.</summary>
    public PathroverMapView? mapView { get; private set; }

    public PathroverMap? data => mapView?.data;
    public SingleplayerPathroverMapDetail? mapDetail => PathroverMapController.Instance.CachedMapDetail;
    public bool expired => PathroverMapController.IsMapExpired(mapDetail);

    /// <summary>Builds the view, once for each of the player's maps. A failure is logged, and not tried again before the next map.</summary>
    public FrameTask Initialize(FindRunScreenPV findRunScreen) => builds.Run(() => InitializeOnce(findRunScreen));

    public async FrameTask ViewWillAppear()
    {
        log.Info($"{nameof(PathroverMapMainView)}.{nameof(ViewWillAppear)}");
        UpdateTimeLeft();
        if (mapView != null)
            await mapView.ViewWillAppear();
        UpdateDistance();
    }

    public void ViewWillDisappear() => mapView?.ForceStopTweenAnimation();

    public void ViewDidDisappear() => mapView?.ForceStopTweenAnimation();

    /// <summary>Fades the map in and plays the progress made since the player last saw it.</summary>
    public async FrameTask DisplayChanges()
    {
        if (mapView == null)
        {
            log.Warn($"{nameof(DisplayChanges)} - Map view is null.");
            return;
        }
        if (mapDetail == null || mapDetail.InstanceId != builtMap)
            return; // the view of the next map is on its way
        Uncover(mapView);
        await mapView.UpdateProgress();
    }

    /// <summary>Once a second: shows the time left and checks whether it has run out.</summary>
    public FrameTask UpdateAsync()
    {
        dt = Time.Delta;
        elapsed += dt;
        if (elapsed < 1)
            return FrameTask.CompletedTask;
        elapsed = 0;
        UpdateTimeLeft();
        return CheckForMapExpiration(expired);
    }

    public FrameTask CheckForMapExpiration(bool expired) =>
        expired && mapView != null ? mapView.ForceStateChangedCheckForExpiration() : FrameTask.CompletedTask;

    public void UpdateTimeLeft() => mapTimeLeftLabel.Text = PathroverMapController.Instance.GetTimeLeftAsString(mapDetail);

    public void UpdateDistance()
    {
        if (mapDetail?.Player is { } player)
            mapDistanceTraveledLabel.Text = $"<sprite=0>{CutToTenths(player.TotalDistance.Miles):F1}mi";
    }

    /// <summary>Travels to the next map, on the player's request. When the backend gives none, the old map stays.</summary>
    public async FrameTask ResetMap() => await PVCHelper.Instance.CoverUntil(ShowNextMap(isAsked: true));

    /// <inheritdoc cref="ResetMap"/>
    /// <returns>Whether there is a new map.</returns>
    public async FrameTask<bool> ShowNextMap(bool isAsked)
    {
        var oldMap = mapDetail?.InstanceId;
        await PathroverMapController.Instance.TravelToMap(isAsked);
        if (mapDetail?.InstanceId == oldMap)
            return false;
        await Initialize(findRunScreen);
        DoNewMapPopup().Forget();
        LocalNotificationController.Instance.RescheduleMapReminders().Forget();
        await ViewWillAppear();
        if (mapView.Exists())
        {
            Uncover(mapView);
            WWiseHelper.PostEventWithoutCallback(mapResetSfx);
        }
        return true;
    }

    public async FrameTask DoNewMapPopup()
    {
        if (mapView?.mapPin is not { } pin || newMapUnlockedPopup == null)
        {
            log.Warn("Map view or map pin or new map unlocked popup is null, can't do new map popup.");
            return;
        }
        var popup = newMapUnlockedPopup;
        newMapTitle.Text = mapView.title;
        popup.Alpha = 0;
        popup.Transform.LocalScale = pin.Transform.LocalScale = Vector2.Zero;
        popup.TweenAlpha(1, MoveSeconds);
        pin.Transform.TweenScale(1, MoveSeconds).SetEase(Ease.InSine);
        await popup.Transform.TweenScale(1, MoveSeconds).SetEase(Ease.InSine).Finished();
        await FrameTask.Delay(NewMapPopupMilliseconds, token: DestroyToken);
        popup.TweenAlpha(0, MoveSeconds);
        await popup.Transform.TweenScale(3, MoveSeconds).SetEase(Ease.Linear).Finished();
    }

    /// <summary>Called on every scroll. Shows the return button while the pin is off screen.</summary>
    public void OnDrag(Vector2 pos)
    {
        if (fadeGroup.Alpha > 0 || mapView == null)
            return;
        var isInView = mapRoot.Transform.Contains(mapView.mapPin.Transform);
        var button = returnToPinButton.Transform;
        if (isInView && button.LocalScale.X > 0.99f)
            button.TweenScale(0, MoveSeconds).SetEase(Ease.OutSine);
        else if (!isInView && button.LocalScale.X < 0.01f)
            button.TweenScale(1, MoveSeconds).SetEase(Ease.InSine);
    }

    public void ReturnToPin()
    {
        if (mapView == null)
            return;
        mapRoot.Velocity = Vector2.Zero;
        mapRoot.Content.TweenAnchored(ScrollRectUtility.GetPositionInScrollView(mapView.mapPin.Transform, mapRoot), MoveSeconds);
    }

    public FrameTask WaitForUserToChoosePath()
    {
        choosePathSubview.SetActive(true);
        return FrameTask.CompletedTask;
    }

    protected override void Update() => UpdateAsync().Forget();

    /// <summary>The small addition keeps a whole tenth from being cut by the rounding error of the conversion from kilometres.</summary>
    private static double CutToTenths(float miles) => Math.Floor(miles * 10 + 1e-4) / 10;

    private async FrameTask InitializeOnce(FindRunScreenPV screen)
    {
        if (isInitialized && mapDetail?.InstanceId == builtMap)
            return;
        DestroyToken.ThrowIfCancellationRequested();
        if (mapView != null)
            Assets.ReleaseInstance(mapView.SceneObject);
        (mapView, builtMap) = (null, mapDetail?.InstanceId);
        try
        {
            await BuildMapView(screen);
        }
        catch (Exception e) when (e is not OperationCanceledException)
        {
            log.Error($"{nameof(Initialize)} - Exception was caught during map initialization: {e}");
        }
        isInitialized = true;
    }

    private async FrameTask BuildMapView(FindRunScreenPV screen)
    {
        PathroverMapController.Instance.pathroverMapMainView = this;
        findRunScreen = screen;
        weeklySummaryPVC = await PVCHelper.Instance.GetMainPVC<MapSummaryPVC>(weeklySummaryPanelAsset);
        strongholdClearedPVC = await PVCHelper.Instance.GetMainPVC<MapSummaryPVC>(strongholdClearedPanelAsset);
        findRunScreenPvc = await PVCHelper.Instance.GetMainPVC<FindRunScreenPVC>(findRunScreenAsset);
        var address = mapDetail?.Content?.Address ?? throw new InvalidOperationException("The player is on no known map.");
        log.Info($"{nameof(Initialize)} - Map view initializing as: {address} ({PathroverMapController.GetTimeLeft(mapDetail).TotalSeconds})");

        var view = (await Assets.InstantiateAsync(address, mapRoot.Transform).InThisSession()).GetComponent<PathroverMapView>()!;
        view.mainView = this;
        mapView = view;
        mapRoot.Content = view.rectTransform;
        view.Initialize();
        (pinFrame.framedTransform, pinFrame.Transform.Pivot) = (view.mapPin.Transform, view.mapPin.Transform.Pivot);
        Cover();
    }

    private void Cover()
    {
        Tween.Kill(fadeGroup);
        fadeGroup.Alpha = 1;
        returnToPinButton.Transform.LocalScale = Vector2.Zero;
    }

    private void Uncover(PathroverMapView view)
    {
        view.SetMapToLastSeenState();
        if (fadeGroup.Alpha >= 1)
            ScrollRectUtility.CenterInScrollView(view.mapPin.Transform, mapRoot); // the map is still covered, so jump instead of scrolling
        ReturnToPin();
        fadeGroup.TweenAlpha(0, MoveSeconds);
    }
}
