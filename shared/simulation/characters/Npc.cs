namespace OskelShared.Package.Simulation;

/// <summary>The definition of a non-player character.</summary>
public abstract class Npc : Character;
