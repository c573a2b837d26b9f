/*
 * Preparing must stay first: GameThread.State starts at the enum's zero value.
 */
namespace OskelShared.Package.Simulation;

public enum GameThreadState { Preparing, Ticking, Ending, Finished }
