using Trailvex.Client.Events;
using Trailvex.Client.Host;
using Trailvex.Client.Run;
using Trailvex.Client.Services;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.RunScreens;

/// <summary>Updates the battle screen from the match server's messages and the player's speed.</summary>
public partial class ActiveRunBattlePVC : ActiveRunPVC<ActiveRunBattlePV>
{
    private const string TimeFormat = @"m\:ss";

    private static readonly ILog log = LogManager.GetLogger(nameof(ActiveRunBattlePVC));

    /// <summary>The player's baseline pace, in minutes per kilometre; 0 until it is known.</summary>
    private readonly FloatReference normalPace = new() { Variable = Assets.Get<FloatVariable>("variables/NormalPace") };
    private readonly PanelTypeAssetReference startPanel = new(RunScreenPanels.RunStart);

    private BattleActiveRun? activeRun;

    /// <summary>The run that the dashboards have been set up for.</summary>
    private BattleActiveRun? shownRun;

    private DownstreamController downstreamController = null!;
    private PanelPusher startPanelPusher = null!;

    // The remaining time in the last status message. Zero before the first one.
    private TimeSpan lastServerTime;
    private TimeSpan lastServerElapsedTime;
    private Timer timeSinceLastServerUpdate = new(true);

    private string remotePlayer1 = "";

    /// <summary>True once a status has arrived. Checks both times, because the remaining time can reach zero before the run ends.</summary>
    private bool HasStatus => lastServerTime != TimeSpan.Zero || lastServerElapsedTime != TimeSpan.Zero;

    /// <summary>The screen appears again in the same run, after another one has covered it. It has followed the run meanwhile.</summary>
    private bool IsReturning => shownRun != null && shownRun == activeRunController.CurrentRun;

    public override async FrameTask ViewWillAppear()
    {
        await base.ViewWillAppear();
        if (IsReturning)
            return;
        dailyEventDetails = await EventsController.Instance.GetDailyTaskGameEventAsync();
        CacheTaskDetails();
        activeRun = activeRunController.CurrentRun as BattleActiveRun;
        if (activeRun == null)
        {
            log.Error("Has no active run set!");
            return;
        }

        var speedLog = SpeedLogController.Instance;
        ToggleDebugDisplay(speedLog.UserInitiatedLoggingEnabled);
        speedLog.OnUserInitiatedLoggingToggled -= ToggleDebugDisplay;
        speedLog.OnUserInitiatedLoggingToggled += ToggleDebugDisplay;
        downstreamController.BattleRunStatus += OnBattleRunStatus;
        remotePlayer1 = activeRun.RemotePlayers.Values.FirstOrDefault()?.TitleId ?? remotePlayer1;
        ShowStartPanelDisplaySequenceAsync().Forget();
        ClientAnalyticsController.Instance.StartedBattleAudioConfigEvent();
    }

    public override void ViewDidAppear()
    {
        base.ViewDidAppear();
        if (IsReturning)
        {
            ShowTeamWithSkills(_ => true);
            return;
        }

        shownRun = activeRun;
        var view = View!;
        view.ConnectedServerValue.Text = ServerLine.Text;
        if (activeRun is not { Players.Count: > 0 })
            log.Info("No players yet");
        view.ShouldShowCollectionTabInPlaceOfSkill = false;
        view.TimeRemaining.Text = "00:00";
        view.PersonalPace.Text = "?'??''";
        timeSinceLastServerUpdate = new(0, true);
        SetUpDashboards(view);
        Subscribe();
        EnterFirstStates(view).Forget();
    }

    public override void ViewWillDisappear()
    {
        base.ViewWillDisappear();
        lastServerTime = lastServerElapsedTime = TimeSpan.Zero;
    }

    public override void ViewDidDisappear()
    {
        base.ViewDidDisappear();
        UnsubscribeAfterRun();
    }

    public void ToggleDebugDisplay(bool isActive) => View?.DebugDisplay.SetActive(isActive);

    /// <summary>Shows the run-start panel with the team for two seconds.</summary>
    public async FrameTask ShowStartPanelDisplaySequenceAsync()
    {
        await FrameTask.NextFrame();
        if (PVCHelper.Instance.CriticalStack.Cached is { Count: > 0 })
            return; // it would cover an error panel
        await startPanelPusher.PushAsync();
        await FrameTask.Delay(TimeSpan.FromSeconds(2));
        // Pop this panel by reference: another may be on top by now.
        if (await PVCHelper.Instance.GetCriticalPVC<RunStartPVC>(startPanel) is { } panel)
            await PVCHelper.Instance.PopCritical(panel);
    }

    /// <summary>Schedules a reminder to keep the screen on when the app loses focus during a run.</summary>
    public void ApplicationFocusChanged(bool hasFocus)
    {
        log.Info($"[<b>{nameof(ActiveRunBattlePVC)}</b>] App focus {hasFocus}, save sample");
        if (!hasFocus && activeRunController.CurrentRun != null)
            LocalNotificationController.Instance.ScheduleScreenOnReminder();
    }

    public void OnRunResumedAfterReconnect()
    {
        if (activeRun is { BaselineIsSet: true })
            View?.PlayerDashboard.ShowNeedle();
    }

    protected override void Awake()
    {
        base.Awake();
        pausePanelPusher = SceneObject.AddPusher(StackName.Main, RunScreenPanels.RunPaused);
        startPanelPusher = SceneObject.AddPusher(StackName.Critical, RunScreenPanels.RunStart);
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        downstreamController = DownstreamController.Instance;
        timeSinceLastServerUpdate = new(0, true);
    }

    protected override void Update()
    {
        if (!IsVisible || activeRun == null || !activeRunController.IsRunning)
            return;
        timeSinceLastServerUpdate.Tick();
        UpdateTimeDisplay();
        UpdatePaceDisplay();
        var tracker = activeRun.Speedometer;
        var dashboard = View!.PlayerDashboard;
        dashboard.MoveNeedle(dashboard.GetSpeedometerTarget(tracker.ShortAverageSpeed, tracker.CurrentRunPace));
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        Unsubscribe();
    }

    /// <summary>Extrapolates the elapsed time between status messages.</summary>
    private void UpdateTimeDisplay()
    {
        if (lastServerElapsedTime != TimeSpan.Zero)
            View!.TimeRemaining.Text = (lastServerElapsedTime + Durations.FromSeconds(timeSinceLastServerUpdate.Time)).ToString(TimeFormat);
    }

    /// <summary>Shows the pace, in grey until the baseline pace is known.</summary>
    private void UpdatePaceDisplay()
    {
        if (!HasStatus)
            return;
        var gauge = new DistanceGauge(activeRun!.Speedometer);
        var pace = $"{gauge.PaceWithQuotes}<size=50%>/{gauge.DistanceSuffix}</size>";
        View!.PersonalPace.Text = activeRunController.IsRunning && normalPace.Value != 0 ? pace : $"<color=grey>{pace}</color>";
    }

    private void OnBattleRunStatus(BattleRunStatusDetail detail)
    {
        if (hasReconnected && View != null)
            CatchUp(detail).Forget(); // not a frame later: a newer message may have been handled by then
        ShowStatus(detail).Forget();
    }

    private async FrameTask ShowStatus(BattleRunStatusDetail detail)
    {
        await FrameTask.NextFrame();
        if (View is not { } view || activeRun == null)
            return;
        lastServerTime = detail.TimeRemaining;
        lastServerElapsedTime = detail.TimeElapsed;
        timeSinceLastServerUpdate.Reset();
        view.TimeRemaining.Text = detail.TimeElapsed.ToString(TimeFormat);
        var objective = view.ObjectiveDashboard;
        if (objective.ObjectivesCompleted != detail.CompletedObjectives)
            (objective.ObjectivesCompleted, objective.Success) = (detail.CompletedObjectives, true);
        view.PartyDashboard.SetHealth(detail.TeamHealth, detail.TeamMaxHealth);
        if (detail.EnemyObjective != null)
            objective.SetHealth(detail.EnemyHealth, detail.EnemyStartingHealth);
        view.PlayerDashboard.Pace = activeRunController.CurrentRun?.Speedometer.CurrentRunPace ?? RunPace.Stopped;

        objective.CurrentState?.Tick();
        view.PlayerDashboard.CurrentState?.Tick();
        view.PartyDashboard.CurrentState?.Tick();
    }
}
