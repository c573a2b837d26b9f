using Newtonsoft.Json;

namespace OskelShared.Package.Model.Multiplayer.Common;

/// <summary>The status of a group run, which is won by reaching a distance together.</summary>
public class RunStatusDetail : BaseRunStatusDetail<RunStatusDetail.Player>
{
    /// <summary>In kilometres.</summary>
    public float TargetDistance { get; set; }

    [JsonIgnore] public bool Won => GroupDistance >= TargetDistance;
    [JsonIgnore] public bool Lost => RunCompleted && !Won;

    public class Player : BaseRunStatusDetailPlayer;
}
