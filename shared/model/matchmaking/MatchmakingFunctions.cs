/*
 * Declares the cloud functions of matchmaking with their request and response types; both answer
 * with a JoinMatchResponse.
 */
namespace OskelShared.Package.Model.Matchmaking;

public static class MatchmakingFunctions
{
    public static readonly CloudFunction<JoinMatchRequest, JoinMatchResponse> JoinMatch = new();
    public static readonly CloudFunction<GetMatchByIdRequest, JoinMatchResponse> GetMatchById = new();
}
