namespace Trailvex.Client.UI;

/// <summary>A view that the player answers.</summary>
public interface IModalPanelView
{
    /// <summary>True when the player has completed it, false when it was cancelled.</summary>
    FrameTask<bool> WaitForModalCompleteOrCancelled();
}
