/*
 * Declares the cloud function that returns the mission areas on offer.
 */
namespace OskelShared.Package.Simulation;

public static class MissionAreaFunctions
{
    public static readonly CloudFunction<NoRequest, MissionAreaSchedule> ListCurrentMissionAreas = new();
}
