using System.Diagnostics.CodeAnalysis;
using Trailvex.Client.Host;
using Trailvex.Client.Utility;

namespace Trailvex.Client.UI;

/// <summary>Shows short notices over whatever is on the screen, and takes them away again.</summary>
[SuppressMessage("Design", "CA1001", Justification = "A token source without a timer or a wait handle holds nothing to release.")]
public partial class ToastController : GameController<ToastController>, IUpdatableController
{
    private static readonly ILog log = LogManager.GetLogger(nameof(ToastController));

    [Authored] internal PanelStackSystem toastStack = null!;
    [Authored] internal PanelViewControllerProvider toastProvider = null!;

    /// <summary>Ends the newest display; none once its toast's time is over.</summary>
    private CancellationTokenSource? currentSource;
    private IPanelViewController? currentToast;

    /// <summary>Returns at once.</summary>
    public void TryPushToast(ToastPanelTypeAssetReference toast) => TryPushAndWaitForToastAsync(toast).Forget();

    /// <summary>Returns at once.</summary>
    public void TryPushToast(ToastPanelType toast) => TryPushAndWaitForToastAsync(toast).Forget();

    /// <summary>Ends when the toast has gone: so several can follow each other.</summary>
    public async FrameTask TryPushAndWaitForToastAsync(ToastPanelTypeAssetReference toast) => await TryPushAndWaitForToastAsync(await toast.LoadCached());

    /// <summary>Ends when the toast has gone, also when another one has replaced it or it could not be shown.</summary>
    public async FrameTask TryPushAndWaitForToastAsync(ToastPanelType toast)
    {
        if (currentToast != null)
        {
            if (toast.RepeatedBehaviour == ToastPanelType.Behaviour.Destroy)
                RemoveCurrentToast(currentToast);
            else if (toast.RepeatedBehaviour != ToastPanelType.Behaviour.Ignore)
                log.Error($"{toast.RepeatedBehaviour} is not setup!");
        }

        await PushToastAndWait(toast);
    }

    public virtual void Update()
    {
        if (currentToast is { State: PanelViewControllerState.Disappeared })
            currentToast = null;
    }

    protected override void OnEnable() => (currentSource, currentToast) = (null, null);

    /// <summary>Every display puts one toast on the stack and takes one off, unless the toast that replaces it has done that.</summary>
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
            Forget(source);
            await toastStack.PopAsync();
        }
        catch (OperationCanceledException) when (token.IsCancellationRequested)
        {
            log.Info($"Display of toast {toast.Name} was cancelled.");
        }
        catch (Exception e)
        {
            log.Error($"Failed to {toast.Name} toast", e);
            Forget(source);
            await toastStack.PopSpecificAsync(controller);
        }
    }

    /// <summary>Takes the top toast away at once: the shown one, or the newest, which may still be on its way.</summary>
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
        top?.SkipTweenOut = true; // read when the hide starts, which is inside the next call
        toastStack.Pop();
        top?.SkipTweenOut = false;
    }

    private void Forget(CancellationTokenSource source)
    {
        if (currentSource == source)
            currentSource = null;
    }
}
