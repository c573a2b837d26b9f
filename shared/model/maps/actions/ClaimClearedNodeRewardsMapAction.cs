/*
 * Asks for the clearing rewards of the element with the given id.
 */
namespace OskelShared.Package.Model.PathroverMaps;

public class ClaimClearedNodeRewardsMapAction(string mapElementId) : MapAction(mapElementId, EMapActionType.ClaimClearNode);
