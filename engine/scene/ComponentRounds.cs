/*
 * Feeds enabled components through Start, Update and LateUpdate, in the order in which GameLoop
 * calls the three Run methods in a frame. New components wait in a separate list until RunStarts,
 * so enabling one during an update doesn't change the list being iterated. IsListed keeps a
 * component from being entered twice.
 */
namespace Trailvex.Engine;

/// <summary>The components with per-frame callbacks, in order of their first activation.</summary>
internal sealed class ComponentRounds
{
    private List<Component> waiting = [];
    private List<Component> batch = [];
    private readonly List<Component> running = [];
    private bool isSorted = true;

    public bool HasStarts => waiting.Count > 0;

    /// <summary>Registers a component that has just been enabled.</summary>
    public void Add(Component component)
    {
        if (component.IsListed)
            return;
        component.IsListed = true;
        waiting.Add(component);
    }

    /// <summary>Also starts the components that are activated during another component's start.</summary>
    public void RunStarts()
    {
        while (waiting.Count > 0)
        {
            (waiting, batch) = (batch, waiting);
            // Components enabled by a Start land in the swapped list, which the outer loop takes
            // next.
            foreach (var component in batch)
            {
                if (component.IsActiveAndEnabled)
                    component.RunStart();
                // Asked again because Start may have disabled the component.
                if (component.IsActiveAndEnabled && component.HasFrameSteps)
                    Run(component);
                else
                    component.IsListed = false;
            }
            batch.Clear();
        }
        if (isSorted)
            return;
        running.Sort(static (a, b) => a.Order.CompareTo(b.Order));
        isSorted = true;
    }

    public void RunUpdates()
    {
        var idle = false;
        foreach (var component in running)
        {
            if (component.IsActiveAndEnabled)
                component.RunUpdate();
            else
                idle = true;
        }
        // The predicate also clears IsListed on what it removes, so that enabling the component
        // later can add it again.
        if (idle)
            running.RemoveAll(static component => !(component.IsListed = component.IsActiveAndEnabled));
    }

    public void RunLateUpdates()
    {
        foreach (var component in running)
            if (component.IsActiveAndEnabled)
                component.RunLateUpdate();
    }

    private void Run(Component component)
    {
        // Adding order 5 after order 7 clears the flag, and RunStarts then sorts once.
        isSorted = isSorted && (running.Count == 0 || running[^1].Order < component.Order);
        running.Add(component);
    }
}
