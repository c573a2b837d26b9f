using Newtonsoft.Json;

namespace OskelShared.Package.Simulation;

/// <summary>How an objective ended for one player.</summary>
public class PlayerObjectiveLog : BaseJsonObject
{
    public string ObjectiveId { get; set; } = "";
    public bool Participated { get; set; }
    public bool Success { get; set; }
    public int Points { get; set; }

    [JsonIgnore] public Objective? Objective => SharedGameDataControllerProvider.Instance?.Get<Objective>(ObjectiveId);
}
