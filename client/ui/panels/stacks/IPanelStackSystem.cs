namespace Trailvex.Client.UI;

/// <summary>A stack of panel controllers, indexed from the bottom, and the settings of its transitions.</summary>
public interface IPanelStackSystem
{
    string Name { get; }
    int Count { get; }
    IPanelViewController this[int index] { get; }

    /// <summary>Whether slow load requirements bring up the loading screen.</summary>
    bool TriggersLoadingScreen { get; }

    /// <summary>Seconds that the top panel's load requirements may take before the loading screen is requested.</summary>
    float LoadingTriggerTime { get; }

    Func<Task>? LoadingScreenRequested { get; set; }
    Func<Task>? LoadingScreenDismissed { get; set; }

    /// <summary>Whether input is locked during a transition.</summary>
    bool LocksOnTransition { get; }

    void AddController(IPanelStackController controller);
    void RemoveController(IPanelStackController controller);
    void Push(IPanelViewController controller);
    void Pop();
}
