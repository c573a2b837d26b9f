namespace Trailvex.Client.UI;

/// <summary>
/// The lifecycle of a panel: loads its view on demand, shows and hides it, and notifies its owner and the view's container. A show cancels a running
/// hide and vice versa; the cancelled one skips its remaining callbacks.
/// </summary>
/// <param name="existingView">A view to use instead of instantiating the panel type's template.</param>
/// <param name="willAppear">Awaited before the view is shown.</param>
public class PanelViewControllerBase(
    PanelType? panelType,
    PanelViewBase? existingView = null,
    Action? didLoad = null,
    Func<List<Task>?>? loadRequirements = null,
    Func<FrameTask>? willAppear = null,
    Action? didAppear = null,
    Action? willDisappear = null,
    Action? didDisappear = null) : IPanelViewController, IDisposable
{
    private const string Tag = $"[<b>{nameof(PanelViewControllerBase)}</b>]";

    /// <summary>The owner's requirements. Only stored: a stack asks the owner itself.</summary>
    internal readonly Func<List<Task>?>? loadRequirements = loadRequirements;

    private PanelViewBase? panelView = existingView;
    private Task? runningLoad;
    private CancellationTokenSource? cancellationTokenSource;
    private int runningShows; // can exceed 1 with AllowMultiPush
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
            // After a failure, match the state to what is on screen, so that the next show or hide is not skipped.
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
        var view = IsViewLoaded ? panelView : null; // null while the view is loading: it was never shown, so its owner gets no callbacks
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
            // Deactivate the view even if a callback or the transition threw.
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

    /// <summary>
    /// Enters the next state, and cancels the running transition if the state was <paramref name="overtaken"/>. The cancelled transition's
    /// continuation may run synchronously inside this call.
    /// </summary>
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

    /// <summary>Instantiates the panel type's template as an inactive object.</summary>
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

    /// <summary>The controller of the view's current tab; null unless the view has exactly one active tab area.</summary>
    private IPanelViewContainer? FindTab(string place)
    {
        var areas = panelView!.SceneObject.GetComponentsInChildren<PanelSwapControllerBehaviour>();
        if (areas.Count > 1)
            EngineLog.Write(LogKind.Warning, $"{Tag} It seems this UI has 2 tab systems within {place}, this is not supported and may act weird");
        return areas.Count == 1 ? (IPanelViewContainer?)areas[0].System.CurrentViewController : null;
    }

    /// <summary>Fits the view's child "SafeArea" to the screen's safe area. Tried only once per controller.</summary>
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
