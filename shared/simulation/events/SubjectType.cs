/*
 * Tells whether a subject means the game, the configured object itself or a singleton character.
 */
namespace OskelShared.Package.Simulation;

public enum SubjectType { Game = 1, Self = 2, Singleton = 3 }
