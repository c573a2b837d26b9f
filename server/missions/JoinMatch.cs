/*
 * Passes the request to the matchmaker, which checks it and places the caller alone.
 */
namespace Trailvex.Server;

internal sealed class JoinMatch() : RoomFunction<JoinMatchRequest, JoinMatchResponse>(MatchmakingFunctions.JoinMatch)
{
    public override Task<JoinMatchResponse> Run(Caller caller, JoinMatchRequest request) => caller.World.Matches.Join(caller, request);
}
