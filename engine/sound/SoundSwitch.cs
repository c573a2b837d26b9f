namespace Trailvex.Engine;

/// <summary>A per-object value of a group, which selects sound actions.</summary>
public class SoundSwitch : SoundChoice
{
    /// <summary>Semitones added to the sounds that are tuned by its group.</summary>
    public float Pitch;
}
