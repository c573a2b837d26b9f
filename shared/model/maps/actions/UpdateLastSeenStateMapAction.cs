namespace OskelShared.Package.Model.PathroverMaps;

/// <summary>The player has been shown how the element stands.</summary>
public class UpdateLastSeenStateMapAction(string mapElementId) : MapAction(mapElementId, EMapActionType.UpdateLastSeenState);
