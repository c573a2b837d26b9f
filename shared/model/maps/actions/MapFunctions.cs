/*
 * Declares the cloud calls for a player's map: read it, apply actions to it and travel onward.
 * Travelling answers with the same response type as reading, as both return a current map.
 */
namespace OskelShared.Package.Model.PathroverMaps;

public static class MapFunctions
{
    public static readonly CloudFunction<GetCurrentSingleplayerMapRequest, GetCurrentSingleplayerMapResponse> GetCurrentSingleplayerMap = new();
    public static readonly CloudFunction<ApplyActionsToCurrentMapRequest, ApplyActionsToCurrentMapResponse> ApplyActionsToCurrentMap = new();
    public static readonly CloudFunction<TravelToMapRequest, GetCurrentSingleplayerMapResponse> TravelToMap = new();
}
