/*
 * Checks how recipes turn notes into samples and how SoundMixer blends sounds, without a host or
 * engine. Recipes are built in code or read from JSON and then rendered, with the flag telling
 * whether the result is a loop. Mixer tests add a MixedSound and pull stereo blocks with Fill,
 * which carries on where the last call stopped. Loudness and PitchOf reduce the samples to figures
 * that can be compared.
 */
namespace Trailvex.Engine.Tests;

public sealed class SynthesisTests
{
    [Theory]
    [InlineData("A4", 440)]
    [InlineData("D4", 293.66)]
    [InlineData("F#5", 739.99)]
    [InlineData("Bb2", 116.54)]
    public void Every_wave_has_the_pitch_of_its_note(string note, double hertz)
    {
        foreach (var wave in new[] { Wave.Sine, Wave.Triangle, Wave.Saw, Wave.Square, Wave.Pluck })
        {
            // The filter's cutoff sits at the note itself, which weakens the overtones of the
            // richer waves and leaves the fundamental easier to find.
            var samples = new SoundRecipe { Tempo = 60, Voices = [new SoundVoice { Wave = wave, Notes = note, Filter = new() { Cutoff = (float)hertz } }] }
                .Render(false).ToFloats();
            // Takes 0.1 to 0.9 s of the one-second note, away from its attack and its end.
            Assert.InRange(PitchOf(samples[4800..43200], hertz), hertz * 0.99, hertz * 1.01);
        }
    }

    [Fact]
    public void Notes_rests_and_chords_follow_the_tempo()
    {
        // A beat lasts 0.5 s, so the parts take 0.25, 0.5, 1 and 0.25 s, 2 s in all and 4 s with
        // the repeat. The rests lie at 0.25 to 0.75 s and 2.25 to 2.75 s; the windows below stay
        // 0.01 s inside them.
        var recipe = Read("""{ "Tempo": 120, "Voices": [{ "Notes": "D4:1/2 -:1 D4+A4:2 | x:1/2", "Repeat": 2, "Envelope": { "Release": 0 } }] }""");

        Assert.Equal(4, recipe.Seconds(false), 3);
        var samples = recipe.Render(false).ToFloats();
        Assert.True(Loudness(samples, 0, 0.2) > 0.05);
        Assert.Equal(0, Loudness(samples, 0.26, 0.74));
        Assert.True(Loudness(samples, 0.8, 1.7) > 0.05);
        Assert.Equal(0, Loudness(samples, 2.26, 2.74));
    }

    [Fact]
    public void A_loop_is_exactly_its_beats_long_and_what_rings_on_is_heard_at_its_beginning()
    {
        // The note fills the second of two seconds, so its release and echo fall beyond the loop's
        // end and are folded back onto the silent first beat. Rendered once, they lengthen the
        // sound instead.
        const string text = """{ "Tempo": 60, "Beats": 2, "Voices": [{ "Notes": "-:1 D4:1", "Envelope": { "Release": 0.5 }, "Echo": { "Time": 0.3 } }] }""";

        Assert.Equal(2 * SoundSamples.MixRate, Read(text).Render(true).Count);
        Assert.True(Loudness(Read(text).Render(true).ToFloats(), 0, 0.4) > 0.01);
        Assert.Equal(0, Loudness(Read(text).Render(false).ToFloats(), 0, 0.9));
        Assert.True(Read(text).Seconds(false) > 2.5);
    }

    [Theory]
    [InlineData("H4")]
    [InlineData("D")]
    [InlineData("D4:0")]
    [InlineData("D4:1/0x")]
    [InlineData("D44")]
    public void A_wrong_note_is_a_load_error(string note) =>
        Assert.Contains($"\"{note}\" is no note", Assert.Throws<AssetException>(() => Read($$"""{ "Voices": [{ "Notes": "D4 {{note}}" }] }""")).Message);

    [Fact]
    public void The_mix_follows_volume_side_pause_and_stop_without_a_jump()
    {
        var mixer = new SoundMixer();
        var tone = new SoundRecipe { Tempo = 60, Voices = [new SoundVoice { Notes = "A4", Envelope = new() { Attack = 0, Decay = 0, Sustain = 1 } }] }
            .Render(true);
        var sound = new MixedSound(loop: true, pan: -1) { Samples = tone };
        // The volume has to be set before the sound is added; zero seconds means at once.
        sound.MoveTo(1, 0);
        mixer.Add(sound);

        var playing = Fill(mixer, 4);
        Assert.InRange(Loudness(playing.Left, 1, 4), 0.3, 0.4);
        Assert.Equal(0, Loudness(playing.Right, 0, 4));

        sound.IsPaused = true;
        // MoveTo comes after the flag and supplies the time of the fade. While the sound is paused
        // or stopped it goes to silence, even though the volume asked for is 1.
        sound.MoveTo(1, 0.5f);
        var pausing = Fill(mixer, 1);
        Assert.True(Loudness(pausing.Left, 0, 0.1) > Loudness(pausing.Left, 0.3, 0.4));
        Assert.Equal(0, Loudness(pausing.Left, 0.6, 1));

        sound.IsPaused = false;
        sound.MoveTo(1, 0);
        Assert.True(Loudness(Fill(mixer, 1).Left, 0.5, 1) > 0.3);

        sound.IsStopped = true;
        sound.MoveTo(1, 0.1f);
        Assert.Equal(0, Loudness(Fill(mixer, 1).Left, 0.2, 1));
        // A full-scale sine of 440 Hz moves by at most about 0.058 from one sample to the next, so
        // a step of 0.1 would be an audible click.
        Assert.All([playing.Left, pausing.Left], samples => Assert.True(samples.Zip(samples.Skip(1), (a, b) => Math.Abs(a - b)).Max() < 0.1));
    }

    [Fact]
    public void A_delayed_sound_begins_later()
    {
        var mixer = new SoundMixer();
        // 24000 samples last 0.5 s, so the sound occupies 0.5 to 1 s.
        var sound = new MixedSound(loop: false, pan: 0, delay: 0.5f) { Samples = Samples.Mono(Enumerable.Repeat(0.5f, 24000)) };
        sound.MoveTo(1, 0);
        mixer.Add(sound);

        var heard = Fill(mixer, 1.5).Left;

        Assert.Equal([0, 0.5, 0], new[] { Loudness(heard, 0, 0.49), Loudness(heard, 0.51, 0.99), Loudness(heard, 1.01, 1.5) }.Select(x => Math.Round(x, 2)));
    }

    [Fact]
    public void Many_loud_sounds_stay_within_what_a_device_can_play()
    {
        var mixer = new SoundMixer();
        for (var i = 0; i < 20; i++)
        {
            var sound = new MixedSound(loop: false, pan: 0) { Samples = Samples.Mono(Enumerable.Repeat(0.9f, 48000)) };
            sound.MoveTo(1, 0);
            mixer.Add(sound);
        }
        // Added up plainly, the sounds would reach 18. The lower bound makes sure that the limit
        // does not squash the mix below a single sound.
        Assert.InRange(Fill(mixer, 1).Left.Max(), 0.9f, 1f);
    }

    private static SoundRecipe Read(string text)
    {
        using var content = new ContentFolder();
        return content.Store.Read<SoundRecipe>(text);
    }

    private static (float[] Left, float[] Right) Fill(SoundMixer mixer, double seconds)
    {
        var samples = new float[(int)(seconds * SoundSamples.MixRate) * 2];
        // Blocks of 960 floats are 10 ms of stereo. The length must be a whole number of blocks,
        // so seconds has to be a multiple of 0.01, or AsSpan throws.
        for (var i = 0; i < samples.Length; i += 960)
            mixer.Fill(samples.AsSpan(i, 960));
        return ([.. samples.Where((_, i) => i % 2 == 0)], [.. samples.Where((_, i) => i % 2 == 1)]);
    }

    /// <summary>
    /// Root mean square of a stretch given in seconds. The end is cut to the length of the samples,
    /// but the start is not, and an empty stretch throws.
    /// </summary>
    private static double Loudness(float[] samples, double from, double to)
    {
        var part = samples[(int)(from * SoundSamples.MixRate)..Math.Min(samples.Length, (int)(to * SoundSamples.MixRate))];
        return Math.Sqrt(part.Average(sample => sample * sample));
    }

    /// <summary>Estimates the pitch by autocorrelation near the expected frequency.</summary>
    private static double PitchOf(float[] samples, double near)
    {
        var period = SoundSamples.MixRate / near;
        // Measuring over several periods reduces the error of whole-sample shifts.
        const int turns = 8;
        // Tries shifts within 5% of eight periods and keeps the one where the wave best matches
        // itself. For 440 Hz these are 829 to 916, and a best shift of 873 gives 439.9 Hz. Seven
        // or nine periods lie outside the range, so they cannot win.
        var best = Enumerable.Range((int)(period * turns * 0.95), (int)(period * turns * 0.1) + 1)
            .MaxBy(shift => Enumerable.Range(0, 8000).Sum(i => samples[i] * samples[i + shift]));
        return SoundSamples.MixRate * turns / (double)best;
    }
}
