namespace OskelShared.Package.Model.PathroverMaps;

/// <summary>Where a player enters the map.</summary>
public class MapNode_Platform_Spawn : MapNode_Platform;
