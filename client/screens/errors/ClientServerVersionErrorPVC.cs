/*
 * Tells the player to update and opens the platform's address on request. Start prepares the two
 * button actions, and ViewWillAppear attaches them, renews the completion source and picks the
 * text from the known server version. Code that waits for the player awaits CompletionTask, which
 * DismissErrorMessage completes.
 */
using Trailvex.Client.Host;

namespace Trailvex.Client.Screens;

/// <summary>Says that the client is out of date and links to the update.</summary>
public class ClientServerVersionErrorPVC : ErrorPVC
{
    private static readonly ILog log = LogManager.GetLogger(nameof(ClientServerVersionErrorPVC));

    private FrameTaskSource? completionTcs;
    private Action openPlatformUrlAction = null!;
    private Action dismissErrorAction = null!;

    /// <summary>Completes when the player dismisses the panel.</summary>
    public FrameTask CompletionTask => completionTcs?.Task ?? FrameTask.CompletedTask;

    public override async FrameTask ViewWillAppear()
    {
        await base.ViewWillAppear();
        // A fresh source for each appearance, since a completed one can't be reset. Before the
        // first appearance CompletionTask is already complete, so awaiting it too early returns at
        // once.
        completionTcs = new();
        // Clearing first keeps repeated appearances from stacking listeners, which would open the
        // address several times per press.
        View!.Ok.OnClick.RemoveAllListeners();
        View.Ok.OnClick.AddListener(openPlatformUrlAction);
        View.Exit?.OnClick.RemoveAllListeners();
        View.Exit?.OnClick.AddListener(dismissErrorAction);
        var versions = ClientServerVersionController.Instance;
        if (versions.CurrentServerVersion is { } version)
            SetMessage(version, versions.UpdatePlatform?.PlatformName);
        else
            (View.Message.Text, View.Action.Text) = ("The game could not find out whether it is up to date.", "Please try again.");
        // Without a server version there is no known update to offer, so the button is hidden
        // along with the change of text.
        View.Ok.SceneObject.SetActive(versions.CurrentServerVersion != null);
    }

    public override void ViewWillDisappear()
    {
        base.ViewWillDisappear();
        View!.Ok.OnClick.RemoveListener(openPlatformUrlAction);
    }

    public void SetMessage(string? updateVersion, string? updatePlatform)
    {
        View!.Message.Text = $"To continue playing, you must download the new version of the app ({updateVersion}).";
        View.Action.Text = $"Please update the game in the {updatePlatform} app.";
    }

    public void OpenUpdatePlatformURL()
    {
        // The pattern rejects a missing platform, a null address and an empty one alike; each ends
        // in the log entry without opening anything.
        if (ClientServerVersionController.Instance.UpdatePlatform?.URL is not { Length: > 0 } address)
        {
            log.Error("No valid update url found.");
            return;
        }

        log.Info($"Trying to open url: {address}");
        Device.App.OpenUrl(address);
    }

    /// <summary>
    /// TrySetResult ignores a second press, where SetResult would throw, and nothing happens before
    /// the first appearance.
    /// </summary>
    public void DismissErrorMessage() => completionTcs?.TrySetResult();

    /// <summary>
    /// ViewWillAppear passes these actions to the buttons, so Start has to run before it.
    /// </summary>
    protected override void Start() => (openPlatformUrlAction, dismissErrorAction) = (OpenUpdatePlatformURL, DismissErrorMessage);
}
