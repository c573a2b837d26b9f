using Newtonsoft.Json;

namespace OskelShared.Package.Model.PathroverMaps;

/// <summary>A map of platforms and paths. Distance run moves the player along it.</summary>
public class PathroverMap : GameData, IAuthoredCheck
{
    /// <summary>Whether players may enter the map.</summary>
    public bool Enabled;

    /// <summary>The layout that the client draws.</summary>
    [JsonIgnore] public string Address = "";

    /// <summary>A player without a map may start here.</summary>
    public bool DefaultMap;

    /// <summary>Where a player may go from here.</summary>
    public List<PathroverMap> NextMaps = [];

    /// <summary>Counted from the moment the player enters the map.</summary>
    [JsonIgnore] public InspectorTimeSpan MapTimeLimit = new() { Hours = 168 };

    /// <summary>Every element by its id.</summary>
    public Dictionary<string, MapElement> elementsDict = [];
    public MapNode_Platform? RootPlatform;

    [JsonIgnore] public TimeSpan TimeLimit => MapTimeLimit.GetTimeSpan();
    [JsonIgnore] public MapNode_Platform? RootNode => RootPlatform;

    public override string ToString() => BaseJsonObject.ToTypedJson(this);

    public bool ValidateNextMapsWhenEnabled(List<PathroverMap?>? nextMaps, out string errorMessage)
    {
        errorMessage = !Enabled || nextMaps is null ? ""
            : nextMaps.Contains(null) ? "NextMaps cannot contain null elements."
            : nextMaps.Count == 0 ? "At least 1 or more pathrover maps must be specified as the NextMaps."
            : "";
        return errorMessage.Length == 0;
    }

    public virtual IEnumerable<string> Check()
    {
        if (!ValidateNextMapsWhenEnabled([.. NextMaps], out var error))
            yield return error;
        if (RootPlatform is not MapNode_Platform_Spawn)
            yield return "The root of a map is a spawn platform.";

        foreach (var (id, element) in elementsDict)
        {
            if (element.ElementId != id)
                yield return $"The element {element.ElementId} stands under the id {id}.";
            foreach (var problem in element.Check(this))
                yield return $"{id}: {problem}";
        }
    }
}
