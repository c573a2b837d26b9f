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

    /// <summary>The share of successful objectives in percent; 100 when none has ended.</summary>
    public static int PercentSuccess(IReadOnlyCollection<PlayerObjectiveLog> objectives) =>
        objectives.Count == 0 ? 100 : (int)MathF.Round((float)objectives.Count(objective => objective.Success) / objectives.Count * 100);
}
