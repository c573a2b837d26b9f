namespace Trailvex.Engine;

/// <summary>The word of a <see cref="Speak"/> line that says the whole part of an RTPC's value.</summary>
public sealed class SpokenNumber : SoundSource
{
    public SoundRtpc Rtpc = null!;
    public NumberWords Words = null!;

    internal override float Seconds(bool loop) => 0;

    internal override SoundSource? Resolve(SceneObject on) =>
        Words.Recordings.ElementAtOrDefault((int)SoundEngine.ValueOf(Rtpc, on) - Words.First) is { } word ? new RecordedSound { File = word } : null;

    /// <summary>The number has no samples of its own: it resolves to a recording.</summary>
    private protected override Task<SoundSamples> MakeAsync(bool loop) => Task.FromResult(SoundSamples.None);
}
