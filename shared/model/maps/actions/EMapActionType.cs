/*
 * Lists the kinds of map action. An action class passes its own kind to the MapAction constructor.
 */
namespace OskelShared.Package.Model.PathroverMaps;

public enum EMapActionType
{
    None,
    SelectTreasure,
    SetPath,
    CollectMilestone,
    ClaimClearNode,
    UseItem,
    UpdateLastSeenState,
    ClaimAdReward,
}
