/*
 * Returns the results of the applied actions, along with the map from the base class.
 */
namespace OskelShared.Package.Model.PathroverMaps;

public class ApplyActionsToCurrentMapResponse : BaseCurrentSingleplayerMapResponse
{
    public List<MapActionResult>? ActionResults { get; set; }
}
