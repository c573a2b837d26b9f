/*
 * Describes an invitation by its sender, party code and mission area. The JSON holds the id of the
 * area, and the area itself is looked up when the JSON is read.
 */
using Newtonsoft.Json;

namespace OskelShared.Package.Model.Matchmaking.Party;

/// <summary>A friend's invitation to a party.</summary>
public class MissionInvitationDetail : BaseJsonObject
{
    public MissionInvitationDetail(string? fromTitlePlayerId, string? fromDisplayName, string? partyCode, MissionArea? missionArea)
    {
        FromTitlePlayerId = fromTitlePlayerId;
        FromDisplayName = fromDisplayName;
        PartyCode = partyCode;
        MissionAreaId = missionArea?.Id;
        MissionArea = missionArea;
    }

    /// <summary>
    /// Marks which of the two constructors Json.NET must use. The id is assigned again after the
    /// chained call, as that call sets it to null when the area is not found.
    /// </summary>
    [JsonConstructor]
    public MissionInvitationDetail(string? fromTitlePlayerId, string? fromDisplayName, string? partyCode, string? missionAreaId)
        : this(fromTitlePlayerId, fromDisplayName, partyCode, ContentLink<MissionArea>.Find(missionAreaId)) =>
        MissionAreaId = missionAreaId;

    public string? FromTitlePlayerId { get; }
    public string? FromDisplayName { get; }
    public string? PartyCode { get; }
    public string? MissionAreaId { get; }

    [JsonIgnore] public MissionArea? MissionArea { get; }
}
