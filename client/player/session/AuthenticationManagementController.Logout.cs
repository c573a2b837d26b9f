using Trailvex.Client.Host;
using Trailvex.Client.Matchmaking;
using Trailvex.Client.Run;
using Trailvex.Client.Screens;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Player;

// Logging out.
public partial class AuthenticationManagementController
{
    /// <summary>Completes when the logout in progress has ended.</summary>
    private FrameTaskSource? logoutUnderWay;

    /// <summary>The last logout was not the player's wish: the session had become invalid. Cleared when the boot screen logs in.</summary>
    public static bool HasLostSession { get; internal set; }

    public static FrameTask StaticLogoutAndRestartAsync() => Instance.LogoutAndRestartAsync(false);
    public static FrameTask StaticForcedLogoutAndRestartAsync() => Instance.LogoutAndRestartAsync(true);

    /// <summary>Ends the session and restarts to the boot screen. Calls made while a logout is in progress only wait for it.</summary>
    /// <param name="forcedLogout">True when the session is already invalid: a run and a party end with it, and the device stays linked to the account. A
    /// voluntary logout unlinks the device, so that the next device login doesn't return to this account.</param>
    public async FrameTask LogoutAndRestartAsync(bool forcedLogout)
    {
        if (logoutUnderWay is { } underWay)
        {
            await underWay.Task;
            return;
        }

        HasLostSession = forcedLogout;
        var mine = logoutUnderWay = new();
        try
        {
            if (!forcedLogout)
                await PVCHelper.Instance.PushLoading(Assets.Get<PanelType>(BootPanels.Loading)); // the backend may take long to answer
            GameSession.End(); // before the call: a restart meanwhile would cancel it, and the next session would lose its login
            if (forcedLogout)
                await LeaveRunAndParty();
            await LogoutAsync(unbindDeviceId: !forcedLogout);
            await ClearPanelSystemAbsorbExceptionsAsync();
            BootstrapperController.Instance.Restart();
        }
        finally
        {
            logoutUnderWay = null;
            mine.TrySetResult();
        }
    }

    /// <summary>Ends the session even if the backend call fails.</summary>
    public async FrameTask LogoutAsync(bool unbindDeviceId)
    {
        log.Info("Logging out of the current account.");
        lastLoginIdentityProvider = LoginIdentityProvider.Unknown;
        OskelPlayerPrefs.HasEverLoggedIn = false;
        try
        {
            if (unbindDeviceId)
                await AuthenticationService.UnbindDeviceIdFromCurrentAccount();
        }
        catch (RequestErrorException e)
        {
            log.Error("Error unbinding this device id from the current account.", e);
        }
        finally
        {
            Login = null;
            UpdatePlayerPrefsAndDataStore();
            LoggedOut.Invoke();
        }
    }

    public async FrameTask ClearPanelSystemAbsorbExceptionsAsync()
    {
        try
        {
            await PVCHelper.Instance.ClearAllStacksAndProvidersAsync();
        }
        catch (Exception e)
        {
            log.Error("Exception occurred while clearing panel stacks and providers for logout. Ignoring exception and logging here.", e);
        }
    }

    private static async FrameTask LeaveRunAndParty()
    {
        if (ActiveRunController.Instance is { IsInRun: true } run)
            run.EndRun(RunEndReason.Forced_Logout);
        if (PartyController.Instance is { IsInParty: true } party)
            await party.LeaveParty();
        await FrameTask.Yield(FrameStep.Update);
    }
}
