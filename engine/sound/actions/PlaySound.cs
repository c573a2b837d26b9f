namespace Trailvex.Engine;

public sealed class PlaySound : SoundAction
{
    public SoundSource? Sound;

    /// <summary>Repeats without a gap until it is stopped or its object is gone.</summary>
    public bool Loop;

    public SoundBus? Bus;
    public float Volume = 1;

    /// <summary>From -1, left, to 1, right.</summary>
    public float Pan;

    /// <summary>Semitones.</summary>
    public float Pitch;

    /// <summary>A group of switches whose choice adds its own pitch: <c>sound/switches/Gear</c>.</summary>
    public string TunedBy = "";

    /// <summary>Semitone offsets, cycled through with each play.</summary>
    public List<float> Steps = [];

    public List<SoundScale> Scales = [];

    /// <summary>Times at which the callback is called with the label, in every repetition of a loop.</summary>
    public List<(float Seconds, string Label)> Markers = [];

    private int plays;

    internal Task<SoundSamples> PrepareAsync() => Sound?.PrepareAsync(Loop) ?? Task.FromResult(SoundSamples.None);

    /// <summary>The pitch of the next play on this object.</summary>
    internal float NextPitch(SceneObject on) => Pitch + (SoundEngine.SwitchOf(TunedBy, on)?.Pitch ?? 0) + (Steps.Count == 0 ? 0 : Steps[plays++ % Steps.Count]);

    /// <summary>The playback rate for a pitch shift in semitones.</summary>
    internal static float Ratio(float semitones) => MathF.Pow(2, semitones / 12);
}
