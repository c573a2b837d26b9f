namespace OskelShared.Package.Model.PathroverMaps;

/// <summary>Chooses the path to follow from a platform.</summary>
public class SetPathMapAction(string mapElementId) : MapAction(mapElementId, EMapActionType.SetPath);
