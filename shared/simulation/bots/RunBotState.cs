/*
 * Names the states of a classic bot; in NONE, the default, it doesn't move.
 */
namespace OskelShared.Package.Simulation;

public enum RunBotState { NONE, RUNNING, RESTING, STOPPED }
