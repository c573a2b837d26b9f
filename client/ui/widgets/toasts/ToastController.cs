namespace Trailvex.Client;

/// <summary>Shows short notices over whatever is on the screen, and takes them away again.</summary>
public partial class ToastController : GameController<ToastController>, IUpdatableController
{
    private static readonly ILog log = LogManager.GetLogger(nameof(ToastController));

    [Authored] internal PanelStackSystem toastStack = null!;
    [Authored] internal PanelViewControllerProvider toastProvider = null!;

    /// <summary>The newest display of each toast that is being displayed.</summary>
    private readonly Dictionary<IPanelViewController, CancellationTokenSource> newestDisplays = [];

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
            if (toast.RepeatedBehaviour == ToastPanelType.Behaviour.Destroy) RemoveCurrentToast(currentToast);
            else if (toast.RepeatedBehaviour != ToastPanelType.Behaviour.Ignore) log.Error($"{toast.RepeatedBehaviour} is not setup!");
        }

        await PushToastAndWait(toast);
    }

    public virtual void Update()
    {
        if (currentToast is { State: PanelViewControllerState.Disappeared }) currentToast = null;
    }

    protected override void OnEnable()
    {
        newestDisplays.Clear();
        currentToast = null;
    }

    private async FrameTask PushToastAndWait(ToastPanelType toast)
    {
        var source = currentSource = new();
        var token = source.Token;
        var controller = toastProvider.GetOrCreate(toast);
        newestDisplays[controller] = source;
        var isShown = false;
        try
        {
            await toastStack.PushAsync(controller);
            currentToast = toastStack.CurrentTopPanel;
            if (token.IsCancellationRequested)
            {
                await Remove(controller, source);
                return;
            }

            isShown = true;
            await FrameTask.Delay(TimeSpan.FromSeconds(toast.DisplayTime), token: token);
            await toastStack.PopAsync();
        }
        catch (OperationCanceledException)
        {
            log.Info($"Display of toast {toast.Name} was cancelled.");
            if (!isShown) await Remove(controller, source); // what has replaced a shown one has removed it
        }
        catch (Exception e)
        {
            log.Error($"Failed to {toast.Name} toast", e);
            await Remove(controller, source);
        }
        finally
        {
            if (newestDisplays.GetValueOrDefault(controller) == source) newestDisplays.Remove(controller);
        }
    }

    private void RemoveCurrentToast(IPanelViewController toast)
    {
        if (currentSource is { IsCancellationRequested: false }) currentSource.Cancel();
        currentSource?.Dispose();
        if (toast.View is not TweenedPanelView view) return;
        if (toast.State == PanelViewControllerState.Disappearing)
        {
            view.HideImmediate();
        }
        else if (toast.State != PanelViewControllerState.Disappeared)
        {
            view.SkipTweenOut = true; // read when the hide starts, which is inside the next call
            toastStack.Pop();
            view.SkipTweenOut = false;
        }
    }

    /// <summary>Nothing else would take it off the screen, unless a newer display shows the same toast.</summary>
    private async FrameTask Remove(IPanelViewController controller, CancellationTokenSource source)
    {
        if (newestDisplays.GetValueOrDefault(controller) == source) await toastStack.PopSpecificAsync(controller);
    }
}
