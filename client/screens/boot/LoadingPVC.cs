/*
 * Pushes and pops the loading panel on the loading stack when the main stack raises its request
 * and dismiss events. The handlers are attached while this component is enabled. The request
 * handler doesn't wait for its push, so it records the task and the dismiss handler waits for it.
 */
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Screens;

/// <summary>Shows the loading screen while a panel of the main stack waits for its load requirements.</summary>
public class LoadingPVC : PanelViewControllerBehaviour<LoadingPV>
{
    private static readonly ILog log = LogManager.GetLogger(nameof(LoadingPVC));

    /// <summary>The stack whose loading screen requests this controller handles.</summary>
    internal PanelStackSystemAssetReferenece mainStack = new(StackName.Main.StackId);
    internal PanelPusher loadingPusher = null!;
    internal PanelPopper loadingPopper = null!;

    /// <summary>
    /// The latest push, or null before the first request. It isn't cleared afterwards, so readers
    /// must check IsCompleted.
    /// </summary>
    private Task? activePushTask;

    /// <summary>Starts pushing the loading screen, without awaiting it.</summary>
    public Task LoadingScreenRequested()
    {
        activePushTask = loadingPusher.PushAsync();
        // The caller gets a finished task, so its own loading isn't held up by the push.
        return Task.CompletedTask;
    }

    public async Task LoadingScreenDismissed()
    {
        if (activePushTask is { IsCompleted: false })
        {
            log.Warn("Recieved an event to dismiss the loading panel, but there is still an active panel load! Waiting for panel to push.");
            // Popping now could run before the panel is on the stack and leave it showing with no
            // later dismissal. If the push failed, its exception surfaces here and the pop is
            // skipped.
            await activePushTask;
        }

        await loadingPopper.PopAsync();
    }

    protected override void Awake()
    {
        base.Awake();
        (loadingPusher, loadingPopper) = (SceneObject.AddPusher(StackName.Loading, BootPanels.Loading), SceneObject.AddPopper(StackName.Loading));
    }

    protected override void OnEnable() => Attach().Forget();

    protected override void OnDisable() => Detach().Forget();

    private async FrameTask Attach()
    {
        var stack = await mainStack.LoadCached();
        stack.LoadingScreenRequested += LoadingScreenRequested;
        stack.LoadingScreenDismissed += LoadingScreenDismissed;
    }

    private async FrameTask Detach()
    {
        // Has to yield the stack that Attach used, or the handlers would stay subscribed.
        var stack = await mainStack.LoadCached();
        stack.LoadingScreenRequested -= LoadingScreenRequested;
        stack.LoadingScreenDismissed -= LoadingScreenDismissed;
    }
}
