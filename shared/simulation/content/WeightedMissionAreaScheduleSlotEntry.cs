/*
 * Pairs a mission area with its weight, which starts at 1.
 */
namespace OskelShared.Package.Simulation;

public class WeightedMissionAreaScheduleSlotEntry
{
    public MissionArea? MissionArea;
    public uint Weight = 1;
}
