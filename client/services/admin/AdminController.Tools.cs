/*
 * Gives authored admin actions something to call: fast-forwarding a run, editing preferences,
 * logging, and lifting the level requirement of events. The bool methods serve as conditions that
 * can be tested before an action runs. Methods that start async work forget the task, so they
 * return before it is done.
 */
using Trailvex.Client.Host;
using Trailvex.Client.Run;
using Trailvex.Client.Screens;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Services;

// The operations and conditions that the authored actions are bound to.
public partial class AdminController
{
    [Authored] private PanelTypeAssetReference findRunScreenPanel = new(HomePanels.Home);

    private FindRunScreenPVC? findRunScreenPVC;

    /// <summary>The preference key that <see cref="SetPlayerPrefBool"/> writes.</summary>
    public string CurrentPlayerPrefEditting { get; set; } = "";

    public bool IsRunning() => ActiveRunController.Instance.IsRunning;
    public bool IsBootstrapped() => BootstrapperController.Instance.IsBootstrapped;
    /// <summary>
    /// SetPlayerPrefBool doesn't check the key itself, so CurrentPlayerPrefEditting has to be set
    /// before it runs.
    /// </summary>
    public bool HasPlayerPrefKey() => CurrentPlayerPrefEditting.Length > 0;

    /// <summary>Fast-forwards the current run. A game service refuses unless it was started with <c>--debug-commands</c>.</summary>
    /// <param name="time">In seconds.</param>
    public void AdvanceRun(float time) => AdvanceRunAsync(time).Forget();

    public void Log(string message) => log.Info(message);

    /// <summary>
    /// Stores the bool as a number, 1 for true and 0 for false, so readers must compare with a
    /// number.
    /// </summary>
    public void SetPlayerPrefBool(bool value) => Device.Prefs.Set(CurrentPlayerPrefEditting, value ? 1 : 0);

    public void DeletePlayerPref(string key)
    {
        if (Device.Prefs.HasKey(key))
            Device.Prefs.Delete(key);
        else
            log.Error($"No key with name {key} found, doing nothing");
    }

    public void ToggleBypassEventLevelRequirement() => ToggleBypassEventLevelRequirementAsync().Forget();

    /// <summary>
    /// Fetches the controller of the find-run panel anew on each call and returns it, so that a
    /// caller can go on with the one that was toggled.
    /// </summary>
    public async FrameTask<FindRunScreenPVC> ToggleBypassEventLevelRequirementAsync()
    {
        findRunScreenPVC = await PVCHelper.Instance.GetMainPVC<FindRunScreenPVC>(findRunScreenPanel);
        findRunScreenPVC!.ToggleBypassEventLevelRequirement();
        return findRunScreenPVC;
    }

    /// <summary>
    /// Both ways use the same request, in which 90 seconds become a TimeSpan of 00:01:30. A locally
    /// simulated run takes it directly, and any other run sends it to the service and waits for the
    /// answer.
    /// </summary>
    private static async FrameTask AdvanceRunAsync(float seconds)
    {
        var request = new FastForwardRequest { TimeAmount = TimeSpan.FromSeconds(seconds) };
        if (ActiveRunController.Instance.IsRunLocallySimulated)
            LocalSimController.Instance.FastForward(request);
        else
            await DownstreamController.Instance.SendAndWaitForResponse<SuccessVoid>(request);
    }
}
