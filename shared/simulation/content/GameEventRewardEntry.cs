namespace OskelShared.Package.Simulation;

public abstract class GameEventRewardEntry
{
    /// <summary>Names the entry in a claim.</summary>
    public string RewardEntryId = Guid.NewGuid().ToString();
}
