namespace Trailvex.Engine;

/// <summary>Where the samples of a sound come from.</summary>
public abstract class SoundSource
{
    private Task<SoundSamples>? once;
    private Task<SoundSamples>? looped;

    /// <summary>The length, without the decay tail when looped.</summary>
    internal abstract float Seconds(bool loop);

    /// <summary>What is heard when it is played on this object now; null when there is nothing to play.</summary>
    internal virtual SoundSource? Resolve(SceneObject on) => this;

    /// <summary>Renders the samples once and caches them.</summary>
    internal Task<SoundSamples> PrepareAsync(bool loop) => loop ? looped ??= MakeAsync(true) : once ??= MakeAsync(false);

    /// <summary>Renders the samples on a background thread.</summary>
    private protected abstract Task<SoundSamples> MakeAsync(bool loop);
}
