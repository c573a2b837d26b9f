using Trailvex.Client.Host;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Screens;

/// <summary>Shown while the connection to the match is being restored. After a while it offers to leave the run.</summary>
public partial class ReconnectingErrorPVC : ErrorPVC
{
    internal PanelPusher findRunPusher = null!;
    internal SoundEvent SFXReconnecting = null!;
    internal SoundEvent SFXSuccess = null!;
    internal SoundEvent SFXButtonTap = null!;

    /// <summary>Seconds that the connection must be down before the panel is shown.</summary>
    internal float displayReconnectDelay = 2;

    /// <summary>The timeout, in milliseconds, for waiting on the exit button's sound.</summary>
    internal int restartWaitTime = 750;

    /// <summary>Seconds from showing the panel until the exit button appears.</summary>
    internal float restartButtonWaitTime = 10;

    private DisplayPanelRoutine displayRoutine => field ??= new(this);
    private EllipsesAnimationRoutine ellipsesAnimation => field ??= new(this);

    public override void ViewDidAppear()
    {
        base.ViewDidAppear();
        ellipsesAnimation.Start();
        WWiseHelper.PostEventWithoutCallback(SFXReconnecting);
    }

    public override void ViewDidDisappear()
    {
        base.ViewDidDisappear();
        ellipsesAnimation.Stop();
    }

    /// <summary>Leaves the run.</summary>
    public override async FrameTask DoAction()
    {
        await base.DoAction();
        displayRoutine.SetUserWantsToDisconnect();
    }

    public void OnConnectionHealthChanged(ServerConnectionHealth oldHealth, ServerConnectionHealth newHealth)
    {
        if (newHealth != ServerConnectionHealth.Unhealthy)
            displayRoutine.Stop();
        else if (oldHealth == ServerConnectionHealth.Healthy)
            displayRoutine.Start();
    }

    protected override void Awake()
    {
        base.Awake();
        findRunPusher = SceneObject.AddPusher(StackName.Main, HomePanels.Home);
        SFXReconnecting = Parts.Sound("Reconnecting");
        SFXSuccess = Parts.Sound("Reconnected");
        SFXButtonTap = Parts.Sound("Tap");
        DownstreamController.Instance.ConnectionHealthChanged += OnConnectionHealthChanged;
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        ellipsesAnimation.Stop();
        if (ScriptableSingleton<DownstreamController>.InstanceExists)
            DownstreamController.Instance.ConnectionHealthChanged -= OnConnectionHealthChanged;
    }
}
