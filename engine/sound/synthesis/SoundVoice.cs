namespace Trailvex.Engine;

/// <summary>One instrument of a <see cref="SoundRecipe"/> and what it plays.</summary>
public sealed class SoundVoice : IAuthoredCallbacks
{
    public Wave Wave;

    /// <summary>
    /// Notes with their octave and length in beats: <c>"D4 F#4:1/2 -:2 D4+A4:4 | x"</c>. <c>-</c> is a rest, <c>+</c> joins
    /// a chord, <c>x</c> is a stroke without a pitch of its own; bars are only for the reader.
    /// </summary>
    public string Notes = "D4";

    /// <summary>Beats of a note that names no length.</summary>
    public float Step = 1;

    /// <summary>How often the notes are played.</summary>
    public int Repeat = 1;

    public float Volume = 0.5f;

    /// <summary>The offset in cents of a second, detuned oscillator; 0 has none.</summary>
    public float Detune;

    /// <summary>Semitones that each note glides up or down until its end.</summary>
    public float Slide;

    /// <summary>The rate in hertz and the depth in semitones.</summary>
    public (float Rate, float Depth) Vibrato;

    public SoundEnvelope Envelope = new();
    public SoundFilter? Filter;
    public SoundEcho? Echo;

    private IReadOnlyList<Note>? parsed;

    internal IReadOnlyList<Note> Parsed => parsed ??= Note.Parse(Notes, Step);
    internal float Beats => Parsed.Sum(note => note.Beats) * Repeat;

    /// <summary>Seconds that it sounds after its last note.</summary>
    internal float Tail => Envelope.Release + (Echo?.Tail ?? 0);

    void IAuthoredCallbacks.BeforeSave() { }
    void IAuthoredCallbacks.AfterLoad() => parsed = Note.Parse(Notes, Step);
}
