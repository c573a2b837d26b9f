/*
 * Names the tabs for mission areas, Mission being the default.
 */
namespace OskelShared.Package.Simulation;

public enum MissionAreaTab { Mission, Tutorial }
