namespace Trailvex.Server;

/// <summary>The matches, as the rest of the service needs them.</summary>
public interface IMatches
{
    /// <summary>Finds the caller a place in a match.</summary>
    Task<JoinMatchResponse> Join(Caller caller, JoinMatchRequest request);

    /// <summary>A match that the caller belongs to and can return to.</summary>
    Task<JoinMatchResponse> Find(Caller caller, string matchId);

    /// <summary>Credits what the player has earned in a running match so far. Without one there is nothing to do.</summary>
    Task Settle(string titlePlayerId);

    /// <summary>What is kept of a match that the player was in, without its rewards; none for any other match.</summary>
    GetRunRewardsResponse? SummaryOf(string titlePlayerId, string matchId);

    bool IsRunning(string titlePlayerId);
}
