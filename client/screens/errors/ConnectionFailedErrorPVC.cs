/*
 * Reacts to a fatal state of the match connection. Awake subscribes to health changes, and a
 * failed or unauthorised state either logs the player out or ends the run, clears the critical
 * stack and pushes this panel. The reason is kept in errorText until the view appears. The button
 * then waits briefly, restarts the game and removes the panel.
 */
using Trailvex.Client.Host;
using Trailvex.Client.Player;
using Trailvex.Client.Run;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Screens;

/// <summary>Shown when the connection to the match has failed permanently or is unauthorised. Its button restarts the game.</summary>
public class ConnectionFailedErrorPVC : ErrorPVC
{
    internal SoundEvent SFXConnectionFailed = null!;
    internal SoundEvent SFXButtonTap = null!;

    /// <summary>Milliseconds from the press to the restart.</summary>
    internal int restartWaitTime = 750;

    /// <summary>
    /// Set before the push and copied to the view in ViewDidAppear, because the view may not exist
    /// when the error arrives.
    /// </summary>
    private string errorText = "";

    public override void ViewDidAppear()
    {
        base.ViewDidAppear();
        View!.Action.Text = errorText;
        // DoAction disables the button, so a panel shown again must enable it.
        View.Ok.Interactable = true;
        WWiseHelper.PostEventWithoutCallback(SFXConnectionFailed);
    }

    public override void ViewDidDisappear()
    {
        base.ViewDidDisappear();
        View!.Action.Text = "Error Code: ...";
    }

    public override async FrameTask DoAction()
    {
        // Blocks further presses during the delay, 750 ms by default, which would otherwise each
        // trigger a restart.
        View!.Ok.Interactable = false;
        WWiseHelper.PostEventWithoutCallback(SFXButtonTap);
        await FrameTask.Delay(restartWaitTime);
        BootstrapperController.Instance.Restart();
        await PopCritical();
    }

    public void OnDownstreamConnectionHealthChanged(ServerConnectionHealth oldHealth, ServerConnectionHealth newHealth)
    {
        // Other health values are ignored. The event handler can't await, so the work runs on its
        // own.
        if (newHealth is ServerConnectionHealth.Failed or ServerConnectionHealth.Unauthorized)
            HandleServerConnectionHealthFatalAsync(newHealth).Forget();
    }

    public async FrameTask HandleServerConnectionHealthFatalAsync(ServerConnectionHealth health)
    {
        var refusal = health == ServerConnectionHealth.Unauthorized ? DownstreamController.Instance.LastAuthorizationException : null;
        // An invalid session or a ban can't be solved by reconnecting, so the player is logged out
        // and no panel is pushed. For a Failed state refusal is null, which matches neither type.
        if (refusal is InvalidSessionTicketException or PlayerBannedException)
        {
            await AuthenticationManagementController.Instance.LogoutAndRestartAsync(forcedLogout: true);
            return;
        }

        // Unauthorized shows the exception's message, or "Authorization Error" if none was
        // recorded; Failed gives "Network connection lost".
        errorText = health == ServerConnectionHealth.Unauthorized ? refusal?.Message ?? "Authorization Error" : "Network connection lost";
        if (ActiveRunController.Instance is { IsInRun: true } run)
            run.EndRun(RunEndReason.Quit_Running_With_Error); // or it would go on behind this panel, and send to a server that doesn't listen
        // Emptied before the push, so that older critical panels don't remain under this one.
        await (await PVCHelper.Instance.CriticalStack.LoadCached()).ClearAsync();
        await PushCritical();
    }

    protected override void Awake()
    {
        base.Awake();
        SFXConnectionFailed = Parts.Sound("Connection_Lost");
        SFXButtonTap = Parts.Sound("Tap");
        DownstreamController.Instance.ConnectionHealthChanged += OnDownstreamConnectionHealthChanged;
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        // Checked first because the singleton may already be gone during teardown.
        if (ScriptableSingleton<DownstreamController>.InstanceExists)
            DownstreamController.Instance.ConnectionHealthChanged -= OnDownstreamConnectionHealthChanged;
    }
}
