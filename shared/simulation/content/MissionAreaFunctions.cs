namespace OskelShared.Package.Simulation;

/// <summary>The cloud function of mission areas.</summary>
public static class MissionAreaFunctions
{
    public static readonly CloudFunction<NoRequest, MissionAreaSchedule> ListCurrentMissionAreas = new();
}
