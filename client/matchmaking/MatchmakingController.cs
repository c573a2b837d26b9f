namespace Trailvex.Client;

/// <summary>Finds a match for a run and joins it.</summary>
public partial class MatchmakingController : GameController<MatchmakingController>
{
    /// <summary>Raised when the player is back in a match that he had lost.</summary>
    [NotAuthored] public Action? RejoinedMatch;
}
