namespace Trailvex.Client.UI;

public static class PanelStackUtility
{
    /// <summary>Lists the visible entries, the top first: everything down to the first opaque panel.</summary>
    public static void GetVisiblePanelViewControllers(IPanelStackSystem stack, List<IPanelViewController> output) =>
        CollectVisible(stack, stack.Count - 1, _ => false, output);

    /// <summary>The visible panels from <paramref name="top"/> down, each once and without the <paramref name="skipped"/> ones.</summary>
    internal static void GetPanelsToShow(IPanelStackSystem stack, int top, List<IPanelViewController> skipped, List<IPanelViewController> output) =>
        CollectVisible(stack, top, controller => skipped.Contains(controller) || output.Contains(controller), output);

    /// <summary>The controller's highest index in the stack, or -1.</summary>
    internal static int IndexOf(this IPanelStackSystem stack, IPanelViewController controller)
    {
        var i = stack.Count - 1;
        while (i >= 0 && stack[i] != controller)
            i--;
        return i;
    }

    private static void CollectVisible(IPanelStackSystem stack, int top, Predicate<IPanelViewController> skip, List<IPanelViewController> output)
    {
        output.Clear();
        for (var i = top; i >= 0; i--)
        {
            var controller = stack[i];
            if (skip(controller))
                continue;
            output.Add(controller);
            if (controller.PanelType!.VisibilityType == PanelType.Visibility.Opaque)
                return;
        }
    }
}
