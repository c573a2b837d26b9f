/*
 * Stands in for matches, parties and realtime sockets at once when the service runs without them.
 * Requests that need a server are refused, lookups find nothing, and notifications and settling do
 * nothing, so callers need no special case. It holds no state.
 */
using Microsoft.AspNetCore.Http;

namespace Trailvex.Server;

/// <summary>A service without match and party servers: everything else works.</summary>
internal sealed class NoRooms : IMatches, IParties, IRealtime
{
    public Task<JoinMatchResponse> Join(Caller caller, JoinMatchRequest request) => throw NoServer();
    public Task<JoinMatchResponse> Find(Caller caller, string matchId) => throw new Refusal(PlayFabErrorCode.MatchmakingMatchNotFound, "Match not found.");
    public Task Settle(string titlePlayerId) => Task.CompletedTask;
    /// <summary>
    /// GetRunRewardsForMatchId turns null into an empty record.
    /// </summary>
    public GetRunRewardsResponse? SummaryOf(string titlePlayerId, string matchId) => null;
    public bool IsRunning(string titlePlayerId) => false;

    public void PacesChanged(string titlePlayerId, PlayerProfileSettingsDetail settings)
    {
    }

    public Task<PartyDetailsResponse> Start(Caller caller, string? missionAreaId) => throw NoServer();
    /// <summary>
    /// Explicit because it differs from the Find of IMatches only in its return type, which C#
    /// can't overload on.
    /// </summary>
    Task<PartyDetailsResponse> IParties.Find(Caller caller, string partyCode) => throw new Refusal(PlayFabErrorCode.PartyNotFound, "Party not found.");
    public Task<List<MissionInvitationDetail>> InvitationsOf(Caller caller) => Task.FromResult<List<MissionInvitationDetail>>([]);
    public bool IsMember(string titlePlayerId) => false;

    public Task Serve(HttpContext opening)
    {
        // Answers the handshake with an error status, so no socket is ever opened.
        opening.Response.StatusCode = StatusCodes.Status503ServiceUnavailable;
        return Task.CompletedTask;
    }

    public void EndSession(string titlePlayerId)
    {
    }

    public ValueTask DisposeAsync() => default;

    private static Refusal NoServer() => new(PlayFabErrorCode.MultiplayerServerUnavailable, "There is no server for matches.");
}
