/*
 * Holds the weighted mission areas of a slot with its refresh time and stagger offset. Check
 * passes on the message that ValidateMissionAreasList builds.
 */
namespace OskelShared.Package.Simulation;

/// <summary>Mission areas that rotate through one slot of the mission list.</summary>
public class MissionAreaScheduleSlot : GameData, IAuthoredCheck
{
    public bool Enabled = true;
    [Authored] private InspectorTimeSpan staggerOffset = new();
    [Authored] private InspectorTimeSpan refreshTime = new();

    /// <summary>
    /// A single entry meets this length rule, but in an enabled slot it still fails the check
    /// below.
    /// </summary>
    [CollectionLength(MinCount = 1, AllowNullElements = false)]
    public List<WeightedMissionAreaScheduleSlotEntry> MissionAreas = [];

    public TimeSpan StaggerOffset => staggerOffset.GetTimeSpan();
    public TimeSpan RefreshTime => refreshTime.GetTimeSpan();

    public bool ValidateMissionAreasList(out MessageKind messageType, out string errorMessage)
    {
        messageType = MessageKind.None;
        errorMessage = "";
        // Null entries, entries without an area and disabled areas don't count: of three entries,
        // one empty and one disabled leave a count of 1, which is an error.
        if (!Enabled || MissionAreas is null || MissionAreas.Count(entry => entry?.MissionArea is { Enabled: true }) > 1)
            return true;

        messageType = MessageKind.Error;
        errorMessage = "There must be more than one <b>enabled</b> mission area in a mission area schedule slot.";
        return false;
    }

    public virtual IEnumerable<string> Check()
    {
        if (!ValidateMissionAreasList(out _, out var error))
            yield return error;
    }
}
