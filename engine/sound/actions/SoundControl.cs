namespace Trailvex.Engine;

/// <summary>Base of the actions that control sounds which are already playing.</summary>
public abstract class SoundControl : SoundAction
{
    /// <summary>The event to act on; null for all events.</summary>
    public SoundEvent? Event;

    /// <summary>Acts only on the object that this event is posted on.</summary>
    public bool OnlyHere;

    /// <summary>Seconds of the fade in or out.</summary>
    public float Fade;

    internal abstract void Apply(PlayingEvent playing);
}
