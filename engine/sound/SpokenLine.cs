namespace Trailvex.Engine;

/// <summary>The same words in several languages: the current one is played, or else the first.</summary>
public sealed class SpokenLine : SoundSource
{
    public Dictionary<string, SoundSource> Languages = [];

    private SoundSource? Current => Languages.GetValueOrDefault(SoundEngine.CurrentLanguage) ?? Languages.Values.FirstOrDefault();

    internal override float Seconds(bool loop) => Current?.Seconds(loop) ?? 0;
    private protected override Task<SoundSamples> MakeAsync(bool loop) => Current?.PrepareAsync(loop) ?? Task.FromResult(SoundSamples.None);
}
