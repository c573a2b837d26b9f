namespace Trailvex.Client.UI;

/// <summary>The default controller for a panel type that has none registered.</summary>
public class PanelViewController(PanelType? panelType) : PanelViewController<PanelViewBase>(panelType)
{
    /// <summary>Lets the finaliser thread post the view's destruction to the main thread.</summary>
    internal static SynchronizationContext? MainSyncContext { get; private set; }

    [BeforeFirstScene(40)]
    public static void Initialize() => MainSyncContext = SynchronizationContext.Current;

    internal static void CleanupDestroyedPanel(object? state)
    {
        if (Loop.IsPlaying && state is PanelViewBase view && view.Exists())
            SceneObject.Destroy(view.SceneObject);
    }
}
