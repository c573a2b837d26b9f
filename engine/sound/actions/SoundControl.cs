namespace Trailvex.Engine;

/// <summary>Acts on what is playing already.</summary>
public abstract class SoundControl : SoundAction
{
    /// <summary>The event that is meant; without one, everything.</summary>
    public SoundEvent? Event;

    /// <summary>Only where this event is posted, not on other objects.</summary>
    public bool OnlyHere;

    /// <summary>Seconds of growing softer or louder.</summary>
    public float Fade;

    internal abstract void Apply(PlayingEvent playing);
}
