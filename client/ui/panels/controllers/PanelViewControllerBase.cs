namespace Trailvex.Client.UI;

/// <summary>
/// The life of a panel: loads its view on demand, shows and hides it, and tells its owner and the view's container.
/// A show overtakes a running hide and the reverse; what is overtaken ends without its last steps.
/// </summary>
/// <param name="existingView">A view that need not be loaded.</param>
/// <param name="willAppear">Awaited before the view is shown.</param>
public class PanelViewControllerBase(
    PanelType? panelType,
    PanelViewBase? existingView = null,
    Action? didLoad = null,
    Func<FrameTask>? willAppear = null,
    Action? didAppear = null,
    Action? willDisappear = null,
    Action? didDisappear = null) : IPanelViewController, IDisposable
{
    private const string Tag = $"[<b>{nameof(PanelViewControllerBase)}</b>]";

    private PanelViewBase? panelView = existingView;
    private Task? runningLoad;
    private CancellationTokenSource? cancellationTokenSource;
    private int runningShows; // several when the panel type allows it
    private bool firstViewAppeared;
    private bool appliedSafeArea;

    public PanelViewControllerState State { get; private set; }
    public PanelType? PanelType => panelType;
    public string? PanelName { get; } = panelType?.Name;
    public PanelViewBase? View => panelView.Exists() ? panelView : null;
    public IPanelViewContainer? ParentViewContainer { get; private set; }
    public bool IsViewLoaded => runningLoad == null && panelView.Exists();
    public RegisterEvent ControllerCreationTime => RegisterEvent.Awake;

    public Task LoadViewAsync()
    {
        if (runningLoad != null)
            return runningLoad;
        if (IsViewLoaded)
            return Task.CompletedTask;
        var load = LoadNewViewAsync();
        if (!load.IsCompleted)
            runningLoad = load;
        return load;
    }

    public async Task ShowAsync()
    {
        if (State is PanelViewControllerState.Appearing or PanelViewControllerState.Appeared && panelType is not { AllowMultiPush: true })
            return;
        var token = Begin(PanelViewControllerState.Appearing, overtaken: PanelViewControllerState.Disappearing);
        runningShows++;
        try
        {
            await LoadViewAsync();
            if (token.IsCancellationRequested)
                return;
            FitSafeArea();
            if (willAppear != null)
                await willAppear();
            if (ParentViewContainer != null)
                await ParentViewContainer.ViewWillAppear();
            if (firstViewAppeared && FindTab("the same panel") is { } tab)
                await tab.ViewWillAppear();
            if (token.IsCancellationRequested)
                return;
            firstViewAppeared = true;
            await panelView!.ShowAsync(token);
        }
        catch (OperationCanceledException) when (token.IsCancellationRequested)
        {
            return;
        }
        catch when (!token.IsCancellationRequested)
        {
            // The state says what the player sees, so that the next show or hide does what is left to do.
            Begin(View is { SceneObject.ActiveSelf: true } ? PanelViewControllerState.Appeared : PanelViewControllerState.Disappeared,
                overtaken: PanelViewControllerState.Appearing);
            throw;
        }

        if (token.IsCancellationRequested || View == null) // a restart can unload the scene during the transition
            return;
        if (--runningShows == 0)
            State = PanelViewControllerState.Appeared;
        didAppear?.Invoke();
        ParentViewContainer?.ViewDidAppear();
    }

    public async Task HideAsync()
    {
        if (State is PanelViewControllerState.Disappeared or PanelViewControllerState.Disappearing)
            return;
        var token = Begin(PanelViewControllerState.Disappearing, overtaken: PanelViewControllerState.Appearing);
        var view = IsViewLoaded ? panelView : null; // one that is still loading is known neither to the player nor to the panel's owner
        try
        {
            if (view != null)
                willDisappear?.Invoke();
            ParentViewContainer?.ViewWillDisappear();
            if (view != null)
            {
                FindTab("a since panel")?.ViewDidDisappear();
                await view.HideAsync(token);
            }

            if (token.IsCancellationRequested)
                return;
            if (view.Exists())
                didDisappear?.Invoke();
            ParentViewContainer?.ViewDidDisappear();
        }
        catch (OperationCanceledException) when (token.IsCancellationRequested)
        {
            return;
        }
        finally
        {
            // Also after a failure: a panel that was told to go never stays on the screen.
            if (!token.IsCancellationRequested)
            {
                view?.SceneObject.SetActive(false);
                State = PanelViewControllerState.Disappeared;
            }
        }
    }

    public void SetParentViewContainer(IPanelViewContainer parent)
    {
        ParentViewContainer = parent;
        View?.Transform.SetParent(parent.ParentTransform);
    }

    public List<Task>? LoadRequirements() => null;

    public void LoadRequirementsException(AggregateException ex)
    {
        EngineLog.Write(LogKind.Error, $"{Tag} Load requirements thrown exception(s)");
        EngineLog.Exception(ex);
    }

    public FrameTask Initalize() => FrameTask.CompletedTask;
    public virtual FrameTask OnDeepLinkReceived(DeepLinkDetail linkDetail) => FrameTask.CompletedTask;
    public virtual FrameTask OnDeepLinkClicked(DeepLinkDetail linkDetail) => FrameTask.CompletedTask;

    public void Dispose()
    {
        cancellationTokenSource?.Dispose();
        cancellationTokenSource = null;
    }

    /// <summary>Enters the next state and cancels what it overtakes, which may go on inside this call.</summary>
    private CancellationToken Begin(PanelViewControllerState next, PanelViewControllerState overtaken)
    {
        var old = State == overtaken ? cancellationTokenSource : null;
        if (old != null)
            (cancellationTokenSource, runningShows) = (null, 0);
        cancellationTokenSource ??= new();
        var token = cancellationTokenSource.Token;
        State = next;
        old?.Cancel();
        old?.Dispose();
        return token;
    }

    private async Task LoadNewViewAsync()
    {
        try
        {
            panelView = await InstantiateViewAsync();
            await panelView.LoadAsync();
            runningLoad = null;
            didLoad?.Invoke();
            ParentViewContainer?.ViewDidLoad();
        }
        catch
        {
            if (panelView.Exists())
                SceneObject.Destroy(panelView.SceneObject);
            panelView = null;
            throw;
        }
        finally
        {
            runningLoad = null;
        }
    }

    /// <summary>The new view is inactive.</summary>
    private async Task<PanelViewBase> InstantiateViewAsync()
    {
        var template = panelType == null ? null : await panelType.GetViewTemplateAsync();
        if (template == null)
        {
            EngineLog.Write(LogKind.Error, $"{Tag} PanelType {PanelName} returned no view template!");
            throw new ArgumentNullException(nameof(panelType), $"The panel type {PanelName} has no view.");
        }

        var wasActive = template.SceneObject.ActiveSelf;
        template.SceneObject.SetActive(false);
        try
        {
            return SceneObject.Instantiate(template, ParentViewContainer?.ParentTransform);
        }
        finally
        {
            template.SceneObject.SetActive(wasActive);
        }
    }

    /// <summary>The tab that the view's tab area shows, when the view is active and has one.</summary>
    private IPanelViewContainer? FindTab(string place)
    {
        var areas = panelView!.SceneObject.GetComponentsInChildren<PanelSwapControllerBehaviour>();
        if (areas.Count > 1)
            EngineLog.Write(LogKind.Warning, $"{Tag} It seems this UI has 2 tab systems within {place}, this is not supported and may act weird");
        return areas.Count == 1 ? (IPanelViewContainer?)areas[0].System.CurrentViewController : null;
    }

    /// <summary>Once for each controller, whether or not it succeeds.</summary>
    private void FitSafeArea()
    {
        if (appliedSafeArea)
            return;
        appliedSafeArea = true;
        if (panelType is not { SupportsNotches: true })
            return;
        if (panelView!.Transform.Find("SafeArea") is not { } area)
        {
            EngineLog.Write(LogKind.Error, $"{Tag} Failed to find a \"SafeArea\" object on the panel {panelView.Name}!\nNote:\n"
                + "The safe are must be a child of the panel! This cannot recursively search the hierarchy for the safe area object.", panelView);
            return;
        }

        if (ParentViewContainer?.ParentTransform.SceneObject.GetComponentInParent<Canvas>() is not { } canvas)
        {
            EngineLog.Write(LogKind.Error, $"{Tag} Failed get ParentViewContainer Canvas!");
            return;
        }

        var (safe, whole) = (Screen.SafeArea, canvas.PixelRect);
        area.AnchorMin = new(safe.X / whole.Width, safe.Y / whole.Height);
        area.AnchorMax = new((safe.X + safe.Width) / whole.Width, (safe.Y + safe.Height) / whole.Height);
    }
}
