namespace OskelShared.Package.Model.PathroverMaps;

/// <summary>Records that the player has seen the element's current state.</summary>
public class UpdateLastSeenStateMapAction(string mapElementId) : MapAction(mapElementId, EMapActionType.UpdateLastSeenState);
