using Newtonsoft.Json;

namespace OskelShared.Package.Simulation;

/// <summary>
/// Items to collect on the way. The counts feed sound and screens only and must match what the objective's
/// triggers and conditions do.
/// </summary>
public class CollectionObjective : Objective
{
    [JsonIgnore] public SoundEvent? Event;
    [JsonIgnore] public SoundState? State;
    [JsonIgnore] public string NextCollectionLabel = "Next Checkpoint";
    [JsonIgnore] public Sprite? NextCollectionIcon;

    /// <summary>0 when the items are counted by player.</summary>
    public int MaxCollectionItemsForTeam;
    public int MaxCollectionItemsPerPlayer;

    /// <summary>Seconds before items can be collected.</summary>
    public float CollectionStartsAt;
    public float BaseDistance;
    public float SpeedMod;
}
