namespace OskelShared.Package.Simulation;

/// <summary>A character that nobody plays.</summary>
public abstract class Npc : Character;
