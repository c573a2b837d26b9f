namespace Trailvex.Engine;

/// <summary>A number that sounds follow while they play.</summary>
public class SoundRtpc : Asset;
