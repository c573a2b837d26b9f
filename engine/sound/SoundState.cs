namespace Trailvex.Engine;

/// <summary>A state of the whole game that sounds depend on.</summary>
public class SoundState : Asset;
