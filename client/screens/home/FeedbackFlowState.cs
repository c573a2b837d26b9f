namespace Trailvex.Client.Screens;

/// <summary>The way to a page outside the game and back.</summary>
public enum FeedbackFlowState
{
    None = 0,

    /// <summary>The page has been opened.</summary>
    InProgress = 1,

    /// <summary>The player has come back.</summary>
    Completed = 2,
}
