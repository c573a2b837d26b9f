namespace Trailvex.Client.UI;

/// <summary>
/// Makes the screen match a stack: awaits the top panel's load requirements, then loads, orders, hides and shows views. Transitions can overlap. The
/// newest one whose requirements have completed wins; an older one stops, and so does one whose top panel has left the stack. A panel that fails to
/// load is skipped, and those below it show instead.
/// </summary>
public partial class PanelStackController(IPanelStackSystem stackSystem, IPanelViewContainer viewContainer, IUIEventManager? eventManager)
    : IPanelStackController
{
    private static readonly ILog log = LogManager.GetLogger(nameof(PanelStackController));

    private readonly List<IPanelViewController> activeControllers = [];
    private readonly List<int> runningTransitions = [];
    private int newestStarted;
    private int newestReady;

    /// <summary>A superseded transition completes only once the newer ones have shown its top panel, or can no longer show it.</summary>
    public virtual async Task TransitionAsync()
    {
        var number = ++newestStarted;
        var visible = ListPool<IPanelViewController>.Get(); // top panel first
        IPanelViewController? top;
        runningTransitions.Add(number);
        try
        {
            if (!TryGetVisible(visible))
                return;
            top = visible.FirstOrDefault();
            await Transition(number, top, visible);
        }
        finally
        {
            runningTransitions.Remove(number);
            ListPool<IPanelViewController>.Release(visible);
        }

        if (number < newestReady && MayStillAppear())
            await FrameTask.WaitUntil(() => !MayStillAppear());

        bool MayStillAppear() =>
            top is { State: not PanelViewControllerState.Appeared } && stackSystem.IndexOf(top) >= 0 && runningTransitions.Exists(other => other > number);
    }

    private async Task Transition(int number, IPanelViewController? top, List<IPanelViewController> visible)
    {
        var skipped = ListPool<IPanelViewController>.Get(); // panels that failed to load in this transition
        try
        {
            while (await HandleLoadRequirements(visible) && CanBeSkipped(visible[0]))
            {
                skipped.Add(visible[0]);
                Update();
                if (visible.SequenceEqual(activeControllers) && visible.TrueForAll(IsShown))
                    return;
                if (visible.Count == 0 || IsShown(visible[0]))
                    break;
            }

            if (IsOutdated())
                return;
            newestReady = number;
            await ChangeViews(visible, skipped, Update, IsOutdated);
        }
        finally
        {
            ListPool<IPanelViewController>.Release(skipped);
        }

        // Recomputes the visible panels: the stack can change during any await.
        void Update() => PanelStackUtility.GetPanelsToShow(stackSystem, top == null ? -1 : stackSystem.IndexOf(top), skipped, visible);
        bool IsOutdated() => number < newestReady || (top != null && stackSystem.IndexOf(top) < 0);
    }

    private bool TryGetVisible(List<IPanelViewController> visible)
    {
        try
        {
            PanelStackUtility.GetVisiblePanelViewControllers(stackSystem, visible);
            return true;
        }
        catch (Exception e)
        {
            EngineLog.Write(LogKind.Error, $"[<b>{nameof(PanelStackController)}</b>] Unable to get visible panel view controllers.");
            EngineLog.Exception(e);
            return false;
        }
    }

    private static bool IsShown(IPanelViewController controller) =>
        controller.State is PanelViewControllerState.Appearing or PanelViewControllerState.Appeared;

    /// <summary>Whether a panel whose requirements failed may be skipped: not if it is already shown, or if every shown panel has left the stack.</summary>
    private bool CanBeSkipped(IPanelViewController controller) =>
        !IsShown(controller) && (activeControllers.Count == 0 || activeControllers.Exists(active => IsShown(active) && stackSystem.IndexOf(active) >= 0));

    /// <summary>Loads, sorts, hides and shows the views, with input locked if the stack asks for that.</summary>
    private async Task ChangeViews(List<IPanelViewController> visible, List<IPanelViewController> skipped, Action update, Func<bool> isOutdated)
    {
        var locks = eventManager != null && stackSystem.LocksOnTransition;
        if (locks)
            eventManager!.Lock();
        try
        {
            for (update(); visible.Exists(controller => !controller.IsViewLoaded); update())
            {
                await LoadViews(visible, skipped);
                if (isOutdated())
                    return;
            }

            SortViews();
            await TransitionDefault(visible, isOutdated);
        }
        catch (Exception e)
        {
            EngineLog.Exception(e);
        }
        finally
        {
            if (locks)
                eventManager!.Unlock();
        }
    }

    private async Task LoadViews(List<IPanelViewController> controllers, List<IPanelViewController> skipped)
    {
        var loads = ListPool<Task>.Get();
        loads.AddRange(controllers.Where(controller => !controller.IsViewLoaded).Select(Load));
        await Task.WhenAll(loads);
        ListPool<Task>.Release(loads);

        async Task Load(IPanelViewController controller)
        {
            await Attempt(() =>
            {
                controller.SetParentViewContainer(viewContainer);
                return controller.LoadViewAsync();
            });
            if (!controller.IsViewLoaded)
                skipped.Add(controller);
        }
    }

    /// <summary>Sets the views' draw order to the order of the stack.</summary>
    private void SortViews()
    {
        for (var i = 0; i < stackSystem.Count; i++)
            if (stackSystem[i] is { IsViewLoaded: true, View: { } view })
                view.Transform.SiblingIndex = i;
    }

    private async Task TransitionDefault(List<IPanelViewController> showControllers, Func<bool> isOutdated)
    {
        List<IPanelViewController> hideControllers = [.. activeControllers.Except(showControllers)];
        activeControllers.Clear();
        activeControllers.AddRange(showControllers);
        ChooseMotions(hideControllers, showControllers);

        var changes = ListPool<Task>.Get();
        changes.AddRange(hideControllers.Select(controller => Attempt(controller.HideAsync)));
        await Task.WhenAll(changes);
        changes.Clear();
        if (!isOutdated())
            changes.AddRange(showControllers.Where(controller => stackSystem.IndexOf(controller) >= 0).Select(controller => Attempt(controller.ShowAsync)));
        await Task.WhenAll(changes);
        ListPool<Task>.Release(changes);
        log.Info(
            $"{stackSystem.Name} shows "
            + (showControllers.Count == 0 ? "nothing" : string.Join(" over ", showControllers.Select(controller => controller.PanelName))));
    }

    /// <summary>Animates only one side of a transition: the incoming screen when going forward, the outgoing one when going back.</summary>
    private void ChooseMotions(List<IPanelViewController> hideControllers, List<IPanelViewController> showControllers)
    {
        var goesBack = showControllers is [{ View: PanelView { IsCovered: true } }, ..];
        foreach (var controller in hideControllers)
            if (controller.View is PanelView view)
                (view.SkipMotions, view.IsCovered) = (!goesBack, stackSystem.IndexOf(controller) >= 0);
        foreach (var controller in showControllers)
            if (controller.View is PanelView view)
                (view.SkipMotions, view.IsCovered) = (view.IsCovered, false);
    }

    /// <summary>Logs an exception instead of throwing it, so that one failing panel doesn't stop the others.</summary>
    private static async Task Attempt(Func<Task> change)
    {
        try
        {
            await change();
        }
        catch (OperationCanceledException)
        {
            // The player has logged out, or the game restarts.
        }
        catch (Exception e)
        {
            EngineLog.Exception(e);
        }
    }
}
