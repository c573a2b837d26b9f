namespace Trailvex.Engine;

/// <summary>An echo effect: a delay with feedback.</summary>
public sealed class SoundEcho
{
    /// <summary>The delay in seconds.</summary>
    public float Time = 0.25f;

    /// <summary>How much of each repeat is left in the next one, below 1.</summary>
    public float Feedback = 0.4f;

    public float Volume = 0.3f;

    /// <summary>Seconds until the echo has decayed to 1 %.</summary>
    internal float Tail => Feedback <= 0 ? Time : Time * MathF.Ceiling(MathF.Log(0.01f) / MathF.Log(StableFeedback));

    /// <summary>Limited, so that the echo dies away.</summary>
    internal float StableFeedback => Math.Min(Feedback, 0.95f);
}
