namespace Trailvex.Engine;

/// <summary>A choice for one object that its sounds depend on.</summary>
public class SoundSwitch : SoundChoice;
