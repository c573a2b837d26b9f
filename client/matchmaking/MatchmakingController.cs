namespace Trailvex.Client;

/// <summary>Finds a match for a run and joins it.</summary>
public partial class MatchmakingController : GameController<MatchmakingController>;
