namespace Trailvex.Engine;

/// <summary>Where the samples of a sound come from.</summary>
public abstract class SoundSource
{
    private Task<SoundSamples>? once;
    private Task<SoundSamples>? looped;

    /// <summary>Its length; a loop has no end that dies away.</summary>
    internal abstract float Seconds(bool loop);

    /// <summary>What is heard when it is played on this object now; null when there is nothing to play.</summary>
    internal virtual SoundSource? Resolve(SceneObject on) => this;

    /// <summary>Makes the samples, once.</summary>
    internal Task<SoundSamples> PrepareAsync(bool loop) => loop ? looped ??= MakeAsync(true) : once ??= MakeAsync(false);

    /// <summary>Does its work on a thread of its own.</summary>
    private protected abstract Task<SoundSamples> MakeAsync(bool loop);
}
