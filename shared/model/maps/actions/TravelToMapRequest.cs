/*
 * Asks to move the player to the next map, without naming a destination.
 */
namespace OskelShared.Package.Model.PathroverMaps;

public class TravelToMapRequest : BaseJsonObject;
