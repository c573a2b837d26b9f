/*
 * Announces a party's mission area by id, and resolves it to content through the same link.
 */
using Newtonsoft.Json;

namespace OskelShared.Package.Model.Multiplayer.Party;

public class PartyMissionAreaChanged : BaseJsonObject
{
    private ContentLink<MissionArea> missionArea;

    public string? MissionAreaId
    {
        get => missionArea.Id;
        set => missionArea.Id = value;
    }

    [JsonIgnore] public MissionArea? MissionArea => missionArea.Content;
}
