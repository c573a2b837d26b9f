/*
 * Collects the sounds that the event files play, once for the whole class, and checks their
 * loudness, loop lengths and notes. The recipes are rendered or read directly, without a host or
 * the sound engine.
 */
namespace Trailvex.Engine.Tests;

/// <summary>Checks the game's authored sounds.</summary>
public sealed class SoundContentTests
{
    private static readonly AssetStore store = new(Repository.Content, dataOnly: true);

    /// <summary>
    /// Must stay below the store, because static fields are initialized in textual order. A
    /// PlaySound whose sound is not a SoundRecipe fails here, and with it every test of the class.
    /// </summary>
    private static readonly (SoundEvent Event, PlaySound Sound, SoundRecipe Recipe)[] sounds =
    [
        .. from file in Directory.EnumerateFiles(Path.Combine(store.Folder, "sound", "events"))
           let soundEvent = store.Get<SoundEvent>($"sound/events/{Path.GetFileNameWithoutExtension(file)}")
           from sound in soundEvent.Actions.OfType<PlaySound>()
           select (soundEvent, sound, Assert.IsType<SoundRecipe>(sound.Sound)),
    ];

    [Fact]
    public void Every_sound_can_be_heard_and_none_is_too_loud()
    {
        var peaks = sounds.AsParallel().Select(s => (s.Event.Name, Peak: s.Recipe.Render(s.Sound.Loop).ToFloats().Max(MathF.Abs))).ToArray();
        Assert.DoesNotContain(peaks, sound => sound.Peak is not (> 0.1f and < 1.1f));
    }

    /// <summary>
    /// Loops of one event must share one length, or they would drift apart a little more with each
    /// round.
    /// </summary>
    [Fact]
    public void Loops_that_run_together_stay_together() =>
        Assert.All(sounds.Where(s => s.Sound.Loop).GroupBy(s => s.Event), loops => Assert.Single(loops.Select(loop => loop.Recipe.Seconds(true)).Distinct()));

    [Fact]
    public void All_sounds_are_in_the_same_pentatonic_scale()
    {
        string[] scale = ["D", "E", "F#", "A", "B"];
        foreach (var (soundEvent, sound, recipe) in sounds)
        {
            // A sound that a switch transposes stays in key only if it is an open fifth.
            var allowed = sound.TunedBy.Length > 0 ? ["D", "A"] : scale;
            foreach (var frequency in recipe.Voices.SelectMany(voice => voice.Parsed).SelectMany(note => note.Frequencies))
                Assert.True(allowed.Contains(NameOf(frequency)), $"{soundEvent.Name} plays {NameOf(frequency)}");
        }
    }

    /// <summary>
    /// Counts semitones from A4 and drops the octave. D4 at 293.66 Hz is -7, plus 120 is 113, and
    /// 113 % 12 is 5, "D". The 120 keeps the index from going negative down to ten octaves below
    /// A4.
    /// </summary>
    private static string NameOf(float frequency) =>
        new[] { "A", "Bb", "B", "C", "C#", "D", "Eb", "E", "F", "F#", "G", "G#" }[(int)(MathF.Round(12 * MathF.Log2(frequency / 440)) + 120) % 12];
}
