/*
 * Lets a player return to a running match; Matchmaker.Find refuses callers who don't belong to it.
 */
namespace Trailvex.Server;

internal sealed class GetMatchById() : RoomFunction<GetMatchByIdRequest, JoinMatchResponse>(MatchmakingFunctions.GetMatchById)
{
    public override Task<JoinMatchResponse> Run(Caller caller, GetMatchByIdRequest request) => caller.World.Matches.Find(caller, request.MatchId!);
}
