/*
 * Takes length and samples from a Recording, which caches both; without one it lasts 0 seconds and
 * is silent.
 */
namespace Trailvex.Engine;

/// <summary>Plays an <c>.ogg</c> file.</summary>
public sealed class RecordedSound : SoundSource
{
    public Recording? File;

    internal override float Seconds(bool loop) => File?.Seconds ?? 0;
    private protected override Task<SoundSamples> MakeAsync(bool loop) => File?.DecodeAsync() ?? Task.FromResult(SoundSamples.None);
}
