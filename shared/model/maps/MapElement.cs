namespace OskelShared.Package.Model.PathroverMaps;

public abstract class MapElement : BaseJsonObject
{
    /// <summary>Unique in its map. The state of a player's map uses the same id.</summary>
    public string ElementId = "";

    /// <summary>The element's problems within its map, for the content check.</summary>
    internal virtual IEnumerable<string> Check(PathroverMap map) => [];
}
