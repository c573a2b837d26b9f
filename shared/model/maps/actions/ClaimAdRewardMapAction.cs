/*
 * Asks for the ad bonus rewards of the element with the given id.
 */
namespace OskelShared.Package.Model.PathroverMaps;

public class ClaimAdRewardMapAction(string mapElementId) : MapAction(mapElementId, EMapActionType.ClaimAdReward);
