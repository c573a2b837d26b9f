namespace Trailvex.Client.UI;

/// <summary>The view of a modal, which the player completes or cancels.</summary>
public interface IModalPanelView
{
    /// <summary>True when the player has completed it, false when it was cancelled.</summary>
    FrameTask<bool> WaitForModalCompleteOrCancelled();
}
