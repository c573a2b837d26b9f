namespace OskelShared.Package.Model.Matchmaking;

/// <summary>The cloud functions of matchmaking.</summary>
public static class MatchmakingFunctions
{
    public static readonly CloudFunction<JoinMatchRequest, JoinMatchResponse> JoinMatch = new();
    public static readonly CloudFunction<GetMatchByIdRequest, JoinMatchResponse> GetMatchById = new();
}
