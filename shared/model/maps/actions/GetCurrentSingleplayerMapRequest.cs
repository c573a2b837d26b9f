/*
 * Asks for the player's current map and has no parameters of its own.
 */
namespace OskelShared.Package.Model.PathroverMaps;

public class GetCurrentSingleplayerMapRequest : BaseJsonObject;
