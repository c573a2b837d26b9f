namespace Trailvex.Server;

/// <summary>The parties, as the rest of the service needs them.</summary>
public interface IParties
{
    Task<PartyDetailsResponse> Start(Caller caller, string? missionAreaId);

    Task<PartyDetailsResponse> Find(Caller caller, string partyCode);

    /// <summary>The invitations to live parties, newest first, at most one of each friend.</summary>
    Task<List<MissionInvitationDetail>> InvitationsOf(Caller caller);

    bool IsMember(string titlePlayerId);
}
