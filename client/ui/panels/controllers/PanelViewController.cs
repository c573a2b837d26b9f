namespace Trailvex.Client.UI;

/// <summary>What a panel type gets that has no controller of its own.</summary>
public class PanelViewController(PanelType? panelType) : PanelViewController<PanelViewBase>(panelType)
{
    /// <summary>Leads from the finaliser's thread to the game's.</summary>
    internal static SynchronizationContext? MainSyncContext { get; private set; }

    [BeforeFirstScene(40)]
    public static void Initialize() => MainSyncContext = SynchronizationContext.Current;

    internal static void CleanupDestroyedPanel(object? state)
    {
        if (Loop.IsPlaying && state is PanelViewBase view && view.Exists())
            SceneObject.Destroy(view.SceneObject);
    }
}
