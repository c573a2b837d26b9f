/*
 * Tells which reward the player picks at a treasure platform. Both ids must be GUIDs.
 */
namespace OskelShared.Package.Model.PathroverMaps;

public class SelectTreasureMapAction(string mapElementId, string rewardOptionId)
    : MapAction(mapElementId, EMapActionType.SelectTreasure)
{
    [MustBeValidGuid]
    public string RewardOptionId { get; } = rewardOptionId;
}
