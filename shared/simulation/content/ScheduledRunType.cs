/*
 * Names the run types, UNKNOWN being what RunType.Parse returns for text it can't parse; CLASSIC
 * is 0.
 */
namespace OskelShared.Package.Simulation;

public enum ScheduledRunType { UNKNOWN = -1, CLASSIC, BATTLE, GENERIC }
