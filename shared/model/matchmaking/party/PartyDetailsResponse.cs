/*
 * Returns a party's code, its mission area and its server; the area is sent as an id.
 */
using Newtonsoft.Json;

namespace OskelShared.Package.Model.Matchmaking.Party;

/// <summary>A party and the address of its server.</summary>
public class PartyDetailsResponse
{
    /// <summary>
    /// Lets the serializer create the object and fill it through the setters.
    /// </summary>
    public PartyDetailsResponse()
    {
    }

    public PartyDetailsResponse(string? partyCode, string? missionAreaId, MultiplayerServerDetail? partyServer)
    {
        PartyCode = partyCode;
        MissionAreaId = missionAreaId;
        PartyServer = partyServer;
    }

    public string? PartyCode { get; set; }
    public string? MissionAreaId { get; set; }
    public MultiplayerServerDetail? PartyServer { get; set; }

    /// <summary>
    /// Looked up on each read, so it follows a change of MissionAreaId.
    /// </summary>
    [JsonIgnore] public MissionArea? MissionArea => ContentLink<MissionArea>.Find(MissionAreaId);
}
