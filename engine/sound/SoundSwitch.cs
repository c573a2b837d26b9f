namespace Trailvex.Engine;

/// <summary>A choice for one object that its sounds depend on.</summary>
public class SoundSwitch : SoundChoice
{
    /// <summary>Semitones added to the sounds that are tuned by its group.</summary>
    public float Pitch;
}
