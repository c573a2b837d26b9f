/*
 * Carries the mission invitations that were found.
 */
using Newtonsoft.Json;

namespace OskelShared.Package.Model.Matchmaking.Party;

[method: JsonConstructor]
public class ListMissionInvitesResponse(IEnumerable<MissionInvitationDetail?>? invitations) : BaseJsonObject
{
    /// <summary>
    /// A null sequence becomes an empty list, and OfType drops null entries.
    /// </summary>
    public List<MissionInvitationDetail> Invitations { get; } = [.. (invitations ?? []).OfType<MissionInvitationDetail>()];
}
