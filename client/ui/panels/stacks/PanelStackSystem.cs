using System.Collections;
using Trailvex.Client.Datastore;

namespace Trailvex.Client.UI;

/// <summary>
/// A stack of panels, the topmost of which are visible. Every operation changes the list immediately and completes when all attached stack
/// controllers have finished their transitions.
/// </summary>
public partial class PanelStackSystem : Asset, IPanelStackSystem, IEnumerable<IPanelViewController>
{
    private static readonly ILog log = LogManager.GetLogger(nameof(PanelStackSystem));

    /// <summary>While true, the stack doesn't write the current panel to the data store.</summary>
    public bool IsBootstrapping;

    [Authored] internal bool triggersLoadingScreen;
    [Authored] internal float loadingTriggerTime;
    [Authored] internal bool locksOnTransition = true;

    /// <summary>The stack whose top panel becomes the current panel when this stack is emptied.</summary>
    [Authored] internal PanelStackSystem? stackBelow;

    private readonly List<IPanelViewController> stack = [];
    private readonly List<IPanelStackController> stackControllers = [];

    /// <summary>Raised after every push of a single controller.</summary>
    public event Action<IPanelViewController>? PanelPushed;

    public int Count => stack.Count;
    public IPanelViewController this[int index] => stack[index];
    public IPanelViewController? CurrentTopPanel => stack.Count > 0 ? stack[^1] : null;
    public bool TriggersLoadingScreen => triggersLoadingScreen;
    public float LoadingTriggerTime => loadingTriggerTime;
    public bool LocksOnTransition => locksOnTransition;
    public Func<Task>? LoadingScreenRequested { get; set; }
    public Func<Task>? LoadingScreenDismissed { get; set; }

    public async Task PushAsync(IPanelViewController? controller)
    {
        if (!CanPush([controller]))
            return;
        stack.Add(controller!);
        await TransitionAsync();
        if (CurrentTopPanel == controller)
            Record(controller!);
        PanelPushed?.Invoke(controller!);
    }

    /// <summary>Pushes the controllers in order, so the last one is on top.</summary>
    public Task PushAsync(IPanelViewController[]? controllers) => PopAndPushAsync(0, controllers);

    public Task PopAsync() => stack.Count == 0 ? Task.CompletedTask : PopAsync(1);

    public async Task PopAsync(int count)
    {
        ArgumentOutOfRangeException.ThrowIfNegative(count);
        ArgumentOutOfRangeException.ThrowIfGreaterThan(count, stack.Count);
        stack.RemoveRange(stack.Count - count, count);
        RecordTop();
        await TransitionAsync();
    }

    /// <summary>Removes the lowest occurrence; nothing happens when there is none.</summary>
    public async Task PopSpecificAsync(IPanelViewController search)
    {
        if (!stack.Remove(search))
            return;
        RecordTop();
        await TransitionAsync();
    }

    /// <summary>Removes the panel that shows this view; nothing happens when there is none.</summary>
    public Task PopSpecificAsync(PanelViewBase view) =>
        stack.Find(controller => controller.View == view) is { } found ? PopSpecificAsync(found) : Task.CompletedTask;

    /// <summary>Removes all panels above the index; -1 empties the stack.</summary>
    public async Task PopToIndexAsync(int index)
    {
        ArgumentOutOfRangeException.ThrowIfLessThan(index, -1);
        if (index + 1 < stack.Count)
        {
            stack.RemoveRange(index + 1, stack.Count - index - 1);
            RecordTop();
        }

        await TransitionAsync();
    }

    /// <summary>Pops up to <paramref name="popCount"/> panels, then pushes the controllers in order, in one transition.</summary>
    public async Task PopAndPushAsync(int popCount, IPanelViewController[]? controllers)
    {
        if (!CanPush(controllers))
            return;
        ArgumentOutOfRangeException.ThrowIfNegative(popCount);
        popCount = Math.Min(popCount, stack.Count);
        stack.RemoveRange(stack.Count - popCount, popCount);
        stack.AddRange(controllers!);
        RecordTop();
        await TransitionAsync();
    }

    public Task PopAndPushAsync(int popCount, IPanelViewController? controller) => PopAndPushAsync(popCount, [controller!]);

    public async Task ClearAsync()
    {
        stack.Clear();
        RecordBelowWhenEmpty();
        await TransitionAsync();
    }

    public Task ClearAndPushAsync(IPanelViewController[]? controllers) => PopAndPushAsync(stack.Count, controllers);

    public async Task ClearAndPushAsync(IPanelViewController? viewController)
    {
        if (!CanPush([viewController]))
            return;
        stack.Clear();
        stack.Add(viewController!);
        RecordTop();
        await TransitionAsync();
    }

    public void AddController(IPanelStackController controller) => stackControllers.Add(controller);
    public void RemoveController(IPanelStackController controller) => stackControllers.Remove(controller);

    public IEnumerator<IPanelViewController> GetEnumerator() => stack.GetEnumerator();
    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    // This and the following hooks are forwarded from the container of the stack's views.
    public virtual void ViewDidLoad(PanelStackControllerBehaviour container) { }
    public virtual void ViewWillAppear(PanelStackControllerBehaviour container) { }
    public virtual void ViewDidAppear(PanelStackControllerBehaviour container) { }
    public virtual void ViewDidDisappear(PanelStackControllerBehaviour container) { }
    public virtual void ViewWillDisappear(PanelStackControllerBehaviour container) { }

    protected override void OnEnable()
    {
        stack.Clear();
        stackControllers.Clear();
    }

    private static bool CanPush(IPanelViewController?[]? controllers)
    {
        if (controllers != null && !controllers.Contains(null))
            return true;
        log.Error("Trying to push a null controller to the stack is not allowed! Did you correctly fetch the PanelViewController from the provider? "
            + "Perhaps you need to call GetOrCreate to create a default panel controller?");
        return false;
    }

    /// <summary>Runs each stack controller's transition in turn, skipping any that was detached meanwhile, as when its scene is unloaded.</summary>
    private async Task TransitionAsync()
    {
        foreach (var controller in stackControllers.ToArray())
            if (stackControllers.Contains(controller))
                await controller.TransitionAsync();
    }

    private void RecordTop()
    {
        if (CurrentTopPanel is { } top)
            Record(top);
        else
            RecordBelowWhenEmpty();
    }

    private void RecordBelowWhenEmpty()
    {
        if (stack.Count == 0 && !IsBootstrapping && stackBelow?.CurrentTopPanel is { } top)
            stackBelow.Record(top);
    }

    /// <summary>Writes the current and the last panel to the data store, unless the stack above this one is current and not empty.</summary>
    private void Record(IPanelViewController next)
    {
        if (IsBootstrapping)
            return;
        var previousStack = DataStore.Has(DataPaths.CurrentStack) ? DataStore.Get<PanelStackSystem>(DataPaths.CurrentStack) : null;
        if (previousStack is { Count: > 0 } && previousStack.stackBelow == this)
            return;
        var previousPanel = DataStore.Has(DataPaths.CurrentPanel) ? DataStore.Get<string>(DataPaths.CurrentPanel) : null;
        DataStore.Set(DataPaths.LastPanel, previousPanel);
        DataStore.Set(DataPaths.LastStack, previousStack);
        DataStore.Set(DataPaths.CurrentPanel, next.PanelName);
        DataStore.Set(DataPaths.CurrentStack, this);
    }
}
