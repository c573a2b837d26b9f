namespace Trailvex.Client.UI;

public static class PanelStackUtility
{
    /// <summary>Lists what is to be seen, the top first: everything down to the first opaque panel, each once.</summary>
    public static void GetVisiblePanelViewControllers(IPanelStackSystem stack, List<IPanelViewController> output) =>
        GetVisiblePanelViewControllers(stack, stack.Count - 1, [], output);

    /// <summary>The same as if nothing stood above <paramref name="top"/> and the <paramref name="unseen"/> ones were not there.</summary>
    internal static void GetVisiblePanelViewControllers(
        IPanelStackSystem stack, int top, IReadOnlyCollection<IPanelViewController> unseen, List<IPanelViewController> output)
    {
        output.Clear();
        for (var i = top; i >= 0; i--)
        {
            var controller = stack[i];
            if (unseen.Contains(controller) || output.Contains(controller))
                continue;
            output.Add(controller);
            if (controller.PanelType!.VisibilityType == PanelType.Visibility.Opaque)
                return;
        }
    }

    /// <summary>The upper position when the controller stands there twice, -1 when it is not there.</summary>
    internal static int IndexOf(this IPanelStackSystem stack, IPanelViewController controller)
    {
        var i = stack.Count - 1;
        while (i >= 0 && stack[i] != controller)
            i--;
        return i;
    }
}
