/*
 * Chooses how the mission's index moves, or ends the game; SetObjectiveIndex is the default.
 */
namespace OskelShared.Package.Rules;

public enum ObjectiveIndexOperation { SetObjectiveIndex, IncrementObjectiveIndex, DecrementObjectiveIndex, EndGame }
