using System.Diagnostics.CodeAnalysis;
using Trailvex.Client.Host;
using Trailvex.Client.Utility;

namespace Trailvex.Client.UI;

/// <summary>Pushes toasts and pops them after their display time.</summary>
[SuppressMessage("Design", "CA1001", Justification = "A token source without a timer or a wait handle holds nothing to release.")]
public partial class ToastController : GameController<ToastController>, IUpdatableController
{
    private static readonly ILog log = LogManager.GetLogger(nameof(ToastController));

    [Authored] internal PanelStackSystem toastStack = null!;
    [Authored] internal PanelViewControllerProvider toastProvider = null!;

    /// <summary>Cancels the newest toast's display; null once its display time is over.</summary>
    private CancellationTokenSource? currentSource;
    private IPanelViewController? currentToast;

    /// <summary>Shows the toast without waiting for it.</summary>
    public void TryPushToast(ToastPanelTypeAssetReference toast) => TryPushAndWaitForToastAsync(toast).Forget();

    /// <summary>Shows the toast without waiting for it.</summary>
    public void TryPushToast(ToastPanelType toast) => TryPushAndWaitForToastAsync(toast).Forget();

    /// <summary>Completes when the toast has gone, so that several can be shown in sequence.</summary>
    public async FrameTask TryPushAndWaitForToastAsync(ToastPanelTypeAssetReference toast) => await TryPushAndWaitForToastAsync(await toast.LoadCached());

    /// <summary>Completes when the toast has gone, has been replaced by another, or has failed to show.</summary>
    public async FrameTask TryPushAndWaitForToastAsync(ToastPanelType toast)
    {
        // The same toast may still be sliding in. It shows a new message only when it appears anew.
        if ((currentToast ?? toastStack.FirstOrDefault(panel => panel.PanelType == toast)) is { } shown)
        {
            if (toast.RepeatedBehaviour == ToastPanelType.Behaviour.Destroy)
                RemoveCurrentToast(shown);
            else if (toast.RepeatedBehaviour != ToastPanelType.Behaviour.Ignore)
                log.Error($"{toast.RepeatedBehaviour} is not setup!");
        }

        await PushToastAndWait(toast);
    }

    /// <summary>A toast that the player has closed stays current until it leaves the stack, or the next one would bring it back.</summary>
    public virtual void Update()
    {
        if (currentToast is { State: PanelViewControllerState.Disappeared } && currentSource == null)
            currentToast = null;
    }

    protected override void OnEnable() => (currentSource, currentToast) = (null, null);

    /// <summary>Pushes the toast and pops it after its display time, unless a toast that replaces it has popped it first.</summary>
    private async FrameTask PushToastAndWait(ToastPanelType toast)
    {
        var source = currentSource = new();
        var token = source.Token;
        var controller = toastProvider.GetOrCreate(toast);
        try
        {
            await toastStack.PushAsync(controller);
            currentToast = toastStack.CurrentTopPanel;
            if (token.IsCancellationRequested)
                return;
            await FrameTask.Delay(TimeSpan.FromSeconds(toast.DisplayTime), token: token);
            ClearCurrentSource(source);
            await toastStack.PopAsync();
        }
        catch (OperationCanceledException) when (token.IsCancellationRequested)
        {
            log.Info($"Display of toast {toast.Name} was cancelled.");
        }
        catch (Exception e)
        {
            log.Error($"Failed to {toast.Name} toast", e);
            ClearCurrentSource(source);
            await toastStack.PopSpecificAsync(controller);
        }
    }

    /// <summary>Removes the top toast without animation, whether it is shown or still appearing.</summary>
    private void RemoveCurrentToast(IPanelViewController toast)
    {
        var replaced = currentSource;
        currentSource = null;
        replaced?.Cancel();
        replaced?.Dispose();
        if (toast is { State: PanelViewControllerState.Disappearing, View: TweenedPanelView leaving })
            leaving.HideImmediate();
        if (replaced == null && toast.State is PanelViewControllerState.Disappearing or PanelViewControllerState.Disappeared)
            return;
        var top = toastStack.CurrentTopPanel?.View as TweenedPanelView;
        top?.SkipTweenOut = true; // read when the hide starts, which happens inside Pop
        toastStack.Pop();
        top?.SkipTweenOut = false;
    }

    private void ClearCurrentSource(CancellationTokenSource source)
    {
        if (currentSource == source)
            currentSource = null;
    }
}
