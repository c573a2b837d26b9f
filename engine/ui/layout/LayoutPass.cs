/*
 * Keeps dirty flags on rectangles and turns them into layouts, one root at a time. MarkDirty flags
 * a rectangle and its ancestors, because the pass descends from the roots only through dirty,
 * active objects. Run arranges the dirty roots, then replays the requests that arrived meanwhile,
 * which may start another round. Finish clears the flags last, since the earlier steps use them to
 * find their way.
 */
namespace Trailvex.Engine;

/// <summary>
/// Lays out the dirty rectangles. Measures widths, then heights, children first; then sets widths, parents first, measures wrapped text again, and
/// sets heights.
/// </summary>
internal static class LayoutPass
{
    /// <summary>Limits how often layout callbacks can trigger another layout in one frame.</summary>
    private const int MostRounds = 8;

    /// <summary>
    /// Requests made during a pass wait here, because Finish would clear a flag set now before the
    /// request had been fully served.
    /// </summary>
    private static readonly List<RectTransform> late = [];
    private static bool isNeeded;

    public static bool IsRunning { get; private set; }

    public static void MarkDirty(RectTransform rect)
    {
        if (IsRunning)
        {
            late.Add(rect);
            return;
        }
        isNeeded = rect.LayoutDirty = true;
        // Stops at the first dirty ancestor, relying on those above it having been marked along
        // with it.
        for (var above = rect.Parent; above is { LayoutDirty: false }; above = above.Parent)
            above.LayoutDirty = true;
    }

    /// <summary>Marks the children of a resized rectangle for layout.</summary>
    public static void Resized(RectTransform rect, bool widthChanged)
    {
        // Under a clean parent the running pass would not reach this rectangle, so the request
        // goes through MarkDirty and waits for the next round. Otherwise the flag set below lets
        // the current pass pick it up.
        if (!IsRunning || rect.Parent is { LayoutDirty: false })
        {
            MarkDirty(rect);
            return;
        }
        rect.LayoutDirty = true;
        // Accumulates, so a later change of height alone does not erase an earlier change of
        // width.
        rect.WidthChanged |= widthChanged;
    }

    public static void Run()
    {
        // A callback that asks for an immediate rebuild returns here; its rectangle is already in
        // the late list and gets a later round.
        if (IsRunning)
            return;
        // If callbacks still request layouts after the last round, isNeeded stays true and the
        // next call to Run continues.
        for (var round = 0; isNeeded && round < MostRounds; round++)
        {
            isNeeded = false;
            IsRunning = true;
            try
            {
                // Iterates over a copy, as callbacks may add or remove roots.
                foreach (var root in World.Current.Roots.ToArray())
                    if (root is { ActiveInHierarchy: true, Transform.LayoutDirty: true })
                        Arrange(root.Transform);
            }
            finally
            {
                IsRunning = false;
            }
            // Must follow the reset of IsRunning, or MarkDirty would add to the list while it is
            // being enumerated.
            foreach (var rect in late)
                MarkDirty(rect);
            late.Clear();
        }
    }

    private static void Arrange(RectTransform root)
    {
        Measure(root, 0);
        Measure(root, 1);
        Place(root, 0);
        MeasureWrapped(root);
        Place(root, 1);
        Finish(root);
    }

    /// <summary>
    /// Children go first because a group reads their summarised inputs when it measures itself.
    /// </summary>
    private static void Measure(RectTransform rect, int axis)
    {
        // Loop by index, here and below: callbacks may add or remove objects.
        var children = rect.SceneObject.Children;
        for (var i = 0; i < children.Count; i++)
            if (IsDue(children[i]))
                Measure(children[i].Transform, axis);
        MeasureSelf(rect, axis);
    }

    private static void MeasureSelf(RectTransform rect, int axis)
    {
        foreach (var element in rect.Parts.Elements)
        {
            if (element is Component { Enabled: false })
                continue;
            if (axis == 0)
                Callback.Run(element, static e => e.CalculateLayoutInputHorizontal());
            else
                Callback.Run(element, static e => e.CalculateLayoutInputVertical());
        }
        rect.Parts.Summarise(axis);
    }

    /// <summary>Whether a width changed here or below.</summary>
    private static bool MeasureWrapped(RectTransform rect)
    {
        var changed = rect.WidthChanged;
        var children = rect.SceneObject.Children;
        // The compound assignment evaluates its right side even when changed is already true, so
        // no due sibling is skipped.
        for (var i = 0; i < children.Count; i++)
            if (IsDue(children[i]))
                changed |= MeasureWrapped(children[i].Transform);
        // A changed height below can alter this object's height too, so the result travels up to
        // the root.
        if (!changed)
            return false;
        // An object that was clean until its width changed has not been measured in this pass.
        MeasureSelf(rect, 1);
        return true;
    }

    private static void Place(RectTransform rect, int axis)
    {
        // Comes before the controllers, which divide up the size that this sets.
        if (rect.FitsContent)
            rect.FitContent(axis);
        foreach (var controller in rect.Parts.Controllers)
        {
            if (controller is Component { Enabled: false })
                continue;
            if (axis == 0)
                Callback.Run(controller, static c => c.SetLayoutHorizontal());
            else
                Callback.Run(controller, static c => c.SetLayoutVertical());
        }
        // Children follow their parent's controllers, which may just have resized them and so made
        // them due.
        var children = rect.SceneObject.Children;
        for (var i = 0; i < children.Count; i++)
            if (IsDue(children[i]))
                Place(children[i].Transform, axis);
    }

    private static void Finish(RectTransform rect)
    {
        rect.LayoutDirty = rect.WidthChanged = false;
        foreach (var child in rect.SceneObject.Children)
            if (IsDue(child))
                Finish(child.Transform);
    }

    private static bool IsDue(SceneObject o) => o is { ActiveSelf: true, Transform.LayoutDirty: true };
}
