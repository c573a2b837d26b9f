namespace Trailvex.Client.UI;

/// <summary>The controllers of a stack, the bottom one first, and what its transitions need to know.</summary>
public interface IPanelStackSystem
{
    string Name { get; }
    int Count { get; }
    IPanelViewController this[int index] { get; }

    /// <summary>Whether a slow transition asks for the loading screen.</summary>
    bool TriggersLoadingScreen { get; }

    /// <summary>How many seconds the top panel's load requirements may take before that.</summary>
    float LoadingTriggerTime { get; }

    Func<Task>? LoadingScreenRequested { get; set; }
    Func<Task>? LoadingScreenDismissed { get; set; }

    /// <summary>Whether the player can touch nothing while the panels change.</summary>
    bool LocksOnTransition { get; }

    void AddController(IPanelStackController controller);
    void RemoveController(IPanelStackController controller);
    void Push(IPanelViewController controller);
    void Pop();
}
