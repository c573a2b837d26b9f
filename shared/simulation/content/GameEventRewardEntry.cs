namespace OskelShared.Package.Simulation;

public abstract class GameEventRewardEntry
{
    /// <summary>Names the entry in a claim. Content must give it, or stored claims would not match after the next load.</summary>
    [RequiredInContent] public string RewardEntryId = Guid.NewGuid().ToString();

    /// <summary>A problem for each id that several of the entries have: a claim could not tell them apart.</summary>
    internal static IEnumerable<string> FindSharedIds(IEnumerable<GameEventRewardEntry> entries) =>
        entries.CountBy(entry => entry.RewardEntryId).Where(id => id.Value > 1).Select(id => $"Several rewards have the RewardEntryId {id.Key}.");
}
