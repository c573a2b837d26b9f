/*
 * Order matters: HasEnded treats each value above InProgress as ended.
 */
namespace OskelShared.Package.Simulation;

public enum ObjectiveState { NotStarted, InProgress, Completed, Failed, FailedTimeWindow }
