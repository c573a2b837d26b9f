namespace Trailvex.Engine;

/// <summary>A global value of a group, which selects sound actions.</summary>
public class SoundState : SoundChoice;
