namespace Trailvex.Server;

[CloudFunction("JoinMatch")]
internal sealed class JoinMatch : IRoomFunction<JoinMatchRequest, JoinMatchResponse>
{
    public Task<JoinMatchResponse> Run(Caller caller, JoinMatchRequest request) => caller.World.Matches.Join(caller, request);
}
