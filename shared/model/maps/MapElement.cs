namespace OskelShared.Package.Model.PathroverMaps;

public abstract class MapElement : BaseJsonObject
{
    /// <summary>Unique in its map. The state of a player's map uses the same id.</summary>
    public string ElementId = "";

    /// <summary>What is wrong with the element as a part of its map, in words.</summary>
    internal virtual IEnumerable<string> Check(PathroverMap map) => [];
}
