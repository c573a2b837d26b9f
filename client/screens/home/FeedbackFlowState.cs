namespace Trailvex.Client.Screens;

/// <summary>The state of a visit to an external page.</summary>
public enum FeedbackFlowState
{
    None = 0,

    /// <summary>The page has been opened.</summary>
    InProgress = 1,

    /// <summary>The game has regained focus.</summary>
    Completed = 2,
}
