namespace Trailvex.Server;

[CloudFunction("GetMatchById")]
internal sealed class GetMatchById : IRoomFunction<GetMatchByIdRequest, JoinMatchResponse>
{
    public Task<JoinMatchResponse> Run(Caller caller, GetMatchByIdRequest request) => caller.World.Matches.Find(caller, request.MatchId!);
}
