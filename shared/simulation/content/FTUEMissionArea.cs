using Newtonsoft.Json;

namespace OskelShared.Package.Simulation;

/// <summary>An area for first-time players, simulated on the phone.</summary>
public class FTUEMissionArea : MissionArea
{
    public FTUEMissionType FTUEType;

    /// <summary>These areas are listed before all others, in this order.</summary>
    public int FTUEMissionsOrder;

    /// <summary>The configuration of the first-time lobby.</summary>
    [JsonIgnore] public Asset? FTUEConfig;
}
