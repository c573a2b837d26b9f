/*
 * Plays the real content through the engine and measures how long speech lasts and how loud music
 * is. The class is itself the audio output: SoundEngine.Start hands it the fill callback, which
 * Decibels uses to pull samples. Numbers and switches are set on one speaker object, and this must
 * come before Post, which composes the lines from them. SecondsOfSpeech then steps the host until
 * the engine falls silent.
 */
namespace Trailvex.Engine.Tests;

/// <summary>The game's own lines and music, through the real mixer.</summary>
public sealed class SpeechTests : IDisposable, IAudioOutput
{
    private const float Step = 0.05f;

    private readonly AssetStore before = Assets.Store;
    private readonly TestHost host = new();
    private readonly SceneObject speaker = new("Speaker");
    private Action<Span<float>> fill = null!;

    /// <summary>
    /// The host and the speaker already exist here, as field initializers run first. Start calls
    /// back into this object and sets the fill callback.
    /// </summary>
    public SpeechTests()
    {
        Assets.Store = new(Repository.Content);
        SoundEngine.Start(this);
    }

    void IAudioOutput.Start(Action<Span<float>> fill) => this.fill = fill;

    public void Dispose()
    {
        host.Dispose();
        Assets.Store = before;
    }

    [Fact]
    public void Lines_wait_for_each_other_and_the_music_and_effects_step_back_meanwhile()
    {
        SoundBus[] buses = [Assets.Get<SoundBus>("sound/buses/Music"), Assets.Get<SoundBus>("sound/buses/Effects")];
        var usual = buses.Select(bus => bus.Total).ToArray();
        SetNumbers(("Distance", 3), ("PaceMinutes", 6), ("PaceSeconds", 0));

        Post("Call_Distance");
        Post("Call_Pace");

        // Checked without a step in between, so the buses have to step back as soon as a line is
        // posted.
        Assert.All(buses, (bus, i) => Assert.InRange(bus.Total, 0.1f * usual[i], 0.5f * usual[i]));
        // The words of both lines in a row, where zero seconds are spoken as "Flat". Lines that
        // overlapped would take less than this sum; the four extra steps, 0.2 s, allow for gaps
        // and rounding.
        var words = SecondsOf("run/Kilometre", "numbers/3", "run/Pace", "numbers/6", "run/Minutes", "numbers/Flat");
        Assert.InRange(SecondsOfSpeech(), words, words + 4 * Step);
        Assert.Equal(usual, buses.Select(bus => bus.Total));
    }

    [Fact]
    public void A_line_is_left_out_when_it_is_switched_off_has_no_figure_or_was_just_said()
    {
        // No pace has been set yet, so the line has no figure to say.
        Post("Call_Pace");
        Assert.Equal(0, SecondsOfSpeech());

        SetNumbers(("PaceMinutes", 6));
        Post("Player_Voice_Off");
        Post("Call_Pace");
        Assert.Equal(0, SecondsOfSpeech());

        Post("Player_Voice_On");
        Post("Call_Pace");
        Assert.InRange(SecondsOfSpeech(), 1, 5);
        // The same line directly after itself counts as just said.
        Post("Call_Pace");
        Assert.Equal(0, SecondsOfSpeech());
    }

    [Fact]
    public void A_line_that_has_waited_too_long_is_left_out()
    {
        SetNumbers(("Distance", 3), ("PaceMinutes", 6));
        SoundEngine.SetSwitch(Assets.Get<SoundSwitch>("sound/switches/SkillMusic/Mend"), speaker);

        Post("Call_Pace");
        Post("Call_Team_Skill");

        // Only the pace is in the sum: the skill line had to wait behind it and must have been
        // dropped.
        var words = SecondsOf("run/Pace", "numbers/6", "run/Minutes", "numbers/Flat");
        Assert.InRange(SecondsOfSpeech(), words, words + 4 * Step);
    }

    [Fact]
    public void Stopping_all_sounds_ends_waiting_lines_too()
    {
        SetNumbers(("Distance", 3), ("PaceMinutes", 6));
        Post("Call_Distance");
        Post("Call_Pace");

        Post("Stop_All");

        Assert.InRange(SecondsOfSpeech(), 0, 2 * Step);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(2)]
    [InlineData(4)]
    public void The_music_of_a_run_is_within_six_decibels_of_the_menus(int pacePhase)
    {
        SetNumbers(("PacePhase", pacePhase), ("TeamHealth", 1));

        var (menu, run) = (Decibels("Music_Menu", 20), Decibels("Music_Run", 12));

        Assert.InRange(run - menu, -6, 6);
    }

    [Fact]
    public void Every_recording_is_as_long_as_it_says()
    {
        // The other tests add up the stated lengths, so they depend on this one.
        foreach (var file in Directory.EnumerateFiles(Assets.Store.Folder, "*.ogg", SearchOption.AllDirectories))
        {
            var recording = new Recording(file);
            var samples = recording.Decode();
            Assert.Equal(samples.Count / (float)samples.Rate, recording.Seconds, tolerance: 0.001f);
        }
    }

    private static float SecondsOf(params string[] words) => words.Sum(word => Assets.Get<Recording>($"sound/voice/{word}").Seconds);

    private void SetNumbers(params (string Name, float Value)[] numbers)
    {
        foreach (var (name, value) in numbers)
            SoundEngine.SetRtpc(Assets.Get<SoundRtpc>($"sound/numbers/{name}"), value, speaker);
    }

    /// <summary>
    /// Prepares the event and the recordings of its lines before posting, so that loading time does
    /// not count as speech. Compose gives null for a line with nothing to say, which then adds no
    /// words.
    /// </summary>
    private void Post(string name)
    {
        var sound = Assets.Get<SoundEvent>($"sound/events/{name}");
        var words = sound.Actions.OfType<Speak>().SelectMany(line => line.Compose(speaker) ?? []);
        var preparing = Task.WhenAll([sound.PrepareAsync(), .. words.Select(word => word.PrepareAsync())]);
        host.WaitForService(() => preparing.IsCompleted);
        SoundEngine.Post(sound, speaker);
    }

    /// <summary>
    /// Returns a multiple of 0.05 s, and 0 if nothing is being said. The limit of 1000 steps, 50 s,
    /// keeps speech that never ends from hanging the test.
    /// </summary>
    private float SecondsOfSpeech()
    {
        var steps = 0;
        for (; SoundEngine.IsSpeaking && steps < 1000; steps++)
            host.Step(Step);
        return steps * Step;
    }

    /// <summary>The mean level of an event played alone, relative to full scale.</summary>
    private double Decibels(string name, int seconds)
    {
        // Removes what is still playing, such as the menu music when the run music is measured.
        SoundEngine.Mixer.Clear();
        Post(name);
        var samples = new float[2 * SoundSamples.MixRate * seconds];
        fill(samples);
        // The mean of the squares is a power, hence the factor 10. A constant level of 0.5 gives
        // 10 * log10(0.25), about -6 dB, and full scale gives 0.
        return 10 * Math.Log10(samples.Average(sample => (double)sample * sample));
    }
}
