namespace Trailvex.Engine;

/// <summary>A choice of one object that its sounds depend on.</summary>
public class SoundSwitch : Asset;
