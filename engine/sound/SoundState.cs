namespace Trailvex.Engine;

/// <summary>A choice for the whole game that sounds depend on.</summary>
public class SoundState : SoundChoice;
