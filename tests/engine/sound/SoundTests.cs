/*
 * Tests posting, callbacks, selection, numbers, banks and buses of SoundEngine against small
 * assets written as JSON. Each test puts its own content folder behind the global Assets.Store,
 * adds events to it and posts them. The shared callback writes marker labels and "end" into one
 * list, whose order the tests compare while they step the host. Only the bus test listens to real
 * samples, through an output that is filled on demand.
 */
namespace Trailvex.Engine.Tests;

public sealed class SoundTests : IDisposable
{
    /// <summary>
    /// At tempo 60 a beat lasts a second, and with no release nothing rings on, so the sound ends
    /// exactly at 1 s. The tests count their steps from that.
    /// </summary>
    private const string OneSecond = """ "Sound": { "$type": "SoundRecipe", "Tempo": 60, "Voices": [{ "Notes": "D4", "Envelope": { "Release": 0 } }] } """;

    /// <summary>
    /// Read before the constructor's body replaces the store, so Dispose can put the old one back.
    /// </summary>
    private readonly AssetStore before = Assets.Store;
    private readonly ContentFolder content = new();
    private readonly TestHost host = new();
    private readonly List<string> heard = [];

    public SoundTests() => Assets.Store = content.Store;

    /// <summary>
    /// The host goes first, while the store it plays from is still in place, and the folder goes
    /// last, when nothing points to it any more.
    /// </summary>
    public void Dispose()
    {
        host.Dispose();
        Assets.Store = before;
        content.Dispose();
    }

    [Fact]
    public void Markers_and_the_end_come_after_the_sounds_own_time()
    {
        // Markers count from the start of the sound, not from the post. With the delay of 0.5 s
        // they fall due at 0.75 and 1.25 s and the end at 1.5 s. They are listed in reverse to
        // show that time decides their order.
        Post(Event("Tap", $$"""{ "$type": "PlaySound", {{OneSecond}}, "Delay": 0.5, "Markers": [[0.75, "late"], [0.25, "early"]] }"""));

        Assert.Empty(heard);
        host.Step(0.25f, 2);
        Assert.Empty(heard);
        host.Step();
        Assert.Equal(["early"], heard);
        host.Step(0.25f, 2);
        Assert.Equal(["early", "late"], heard);
        host.Step();
        Assert.Equal(["early", "late", "end"], heard);
    }

    [Fact]
    public void Only_the_kinds_asked_for_are_told_and_a_failing_callback_stops_nothing()
    {
        var on = new SceneObject("Speaker");
        var tap = Event("Tap", $$"""{ "$type": "PlaySound", {{OneSecond}}, "Markers": [[0.25, "a"], [0.5, "b"]] }""");
        var first = SoundEngine.Post(tap, on, SoundCallbacks.AK_Marker, (cookie, _, info) =>
        {
            heard.Add($"{cookie} {info.Label}");
            // Thrown after the label is noted, so that "tea b" in the list proves that the next
            // marker still arrives.
            throw new InvalidOperationException("deaf");
        }, "tea");
        var second = SoundEngine.Post(tap, on);

        // Two seconds, well past the end of the sound. No end is noted, because the first post
        // asked for markers only.
        host.Step(0.25f, 8);

        Assert.Equal(["tea a", "tea b"], heard);
        Assert.NotEqual(first, second);
    }

    [Fact]
    public void A_loop_goes_on_through_a_pause_until_it_is_stopped()
    {
        Add("Hold", """{ "$type": "PauseSound", "Event": "Music" }""");
        Add("Go", """{ "$type": "ResumeSound" }""");
        Add("Stop", """{ "$type": "StopSound" }""");
        Post(Event("Music", $$"""{ "$type": "PlaySound", {{OneSecond}}, "Loop": true, "Markers": [[0, "bar"]] }"""));
        // 2.25 s hold the starts of three rounds, at 0, 1 and 2 s.
        host.Step(0.25f, 9);
        Assert.Equal(["bar", "bar", "bar"], heard);

        Post(Assets.Get<SoundEvent>("Hold"), silently: true);
        host.Step(0.25f, 20);
        Assert.Equal(3, heard.Count);

        Post(Assets.Get<SoundEvent>("Go"), silently: true);
        // The pause froze the loop at 2.25 s, so 0.75 s more reach the fourth round at 3 s. Had
        // time run on during the pause, the count would differ.
        host.Step(0.25f, 3);
        Assert.Equal(4, heard.Count);

        Post(Assets.Get<SoundEvent>("Stop"), silently: true);
        host.Step();
        Assert.Equal("end", heard[^1]);
    }

    [Fact]
    public void A_loop_ends_with_its_object_and_a_destroyed_object_plays_nothing()
    {
        var on = new SceneObject("Speaker");
        var music = Event("Music", $$"""{ "$type": "PlaySound", {{OneSecond}}, "Loop": true, "Markers": [[0.5, "bar"]] }""");
        Post(music, on);
        SceneObject.Destroy(on);
        host.Step(0.25f, 8);
        // The round that was under way plays to its end, marker included. A second round would
        // have added another "bar" at 1.5 s.
        Assert.Equal(["bar", "end"], heard);

        // Posting on a destroyed object still reports the end, so whoever waits for it is not left
        // hanging.
        Post(music, on);
        host.Step();
        Assert.Equal(["bar", "end", "end"], heard);
    }

    [Fact]
    public void Switches_of_the_object_and_states_of_the_game_select()
    {
        content.Add("gear/Kite.json", """{ "$type": "SoundSwitch" }""").Add("gear/Shell.json", """{ "$type": "SoundSwitch" }""")
            .Add("phase/Running.json", """{ "$type": "SoundState" }""");
        static string Marked(string label, string choice) => $$"""{ "$type": "PlaySound", {{OneSecond}}, "Markers": [[0, "{{label}}"]], {{choice}} }""";
        // Four actions cover the choices: by switch, by switch and state together, by nothing else
        // fitting, and without a condition. "always" therefore follows whichever of the others was
        // chosen.
        var hit = Event("Hit", string.Join(
            ",\n",
            Marked("kite", "\"Switches\": [\"gear/Kite\"]"),
            Marked("running shell", "\"Switches\": [\"gear/Shell\"], \"States\": [\"phase/Running\"]"),
            Marked("other", "\"Otherwise\": true"), Marked("always", "\"Volume\": 1")));
        var (one, two) = (new SceneObject("One"), new SceneObject("Two"));

        SoundEngine.SetSwitch(Assets.Get<SoundSwitch>("gear/Kite"), one);
        SoundEngine.SetSwitch(Assets.Get<SoundSwitch>("gear/Shell"), two);
        Post(hit, one);
        Post(hit, two);
        // Set after the second post but before the first step. That post still yields "other", so
        // the choice is made when an event is posted, not when it starts to sound.
        SoundEngine.SetState(Assets.Get<SoundState>("phase/Running"));
        Post(hit, two);
        host.Step(0);

        Assert.Equal(["kite", "always", "other", "always", "running shell", "always"], heard);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_video_plays_its_sound_on_its_audio_source(bool hasSource)
    {
        content.Add("gear/Kite.json", """{ "$type": "SoundSwitch" }""");
        var sound = Event("Film", $$"""{ "$type": "PlaySound", {{OneSecond}}, "Switches": ["gear/Kite"] }""");
        var (source, player) = (new SceneObject("Source"), new SceneObject("Video").AddComponent<VideoPlayer>());
        // The switch is set on the source only. The sound can therefore pass its condition only if
        // the player posts it on that object.
        SoundEngine.SetSwitch(Assets.Get<SoundSwitch>("gear/Kite"), source);
        (player.Clip, player.AudioSource) = (new() { Frames = [new() { Seconds = 1 }], Sound = sound }, hasSource ? source : null);

        player.Play();
        host.Step(0.1f);

        Assert.Equal(hasSource, SoundEngine.IsPlaying(sound));
    }

    [Fact]
    public void Numbers_belong_to_an_object_or_to_the_whole_game()
    {
        content.Add("Speed.json", """{ "$type": "SoundRtpc", "Default": 3 }""")
            .Add("Master.json", """{ "$type": "SoundRtpc", "Default": 100, "IsGlobal": true }""");
        var (speed, master) = (Assets.Get<SoundRtpc>("Speed"), Assets.Get<SoundRtpc>("Master"));
        var (one, two) = (new SceneObject("One"), new SceneObject("Two"));

        SoundEngine.SetRtpc(speed, 12000, one);
        // Set through one object and read through another: a global number ignores the object,
        // while the speed of the second object stays at its default.
        SoundEngine.SetRtpc(master, 50, one);

        Assert.Equal((12000, 3), (SoundEngine.GetRtpc(speed, one), SoundEngine.GetRtpc(speed, two)));
        Assert.Equal(50, SoundEngine.GetRtpc(master, two));
    }

    [Fact]
    public void A_bank_loads_its_events_and_tells_how_far_it_is()
    {
        Add("Tap", $$"""{ "$type": "PlaySound", {{OneSecond}} }""");
        // SFX is written last here, yet the bank must list it first.
        content.Add("banks/Menu.json", """{ "$type": "WwiseAddressableSoundBank", "Languages": { "English(US)": [], "Klingon": [], "SFX": ["Tap"] } }""")
            .Add("banks/Broken.json", """{ "$type": "WwiseAddressableSoundBank", "Languages": { "SFX": ["Gone"] } }""");
        var bank = new Bank("banks/Menu");
        var asset = bank.WwiseObjectReference!;
        Assert.Equal(("Menu", BankLoadState.Unloaded, "SFX", false), (bank.Name, asset.LoadState, asset.Data.First().Key, asset.Data["SFX"].IsValid));

        bank.Load();
        // Load changes the state at once, without a step; the loading itself needs the host to
        // run.
        Assert.Equal((BankLoadState.Loading, true), (asset.LoadState, asset.Data["SFX"].IsValid));
        host.StepUntil(() => asset.LoadState != BankLoadState.Loading);
        Assert.Equal((BankLoadState.Loaded, 1, false), (asset.LoadState, asset.Data["SFX"].Progress, asset.Data["Klingon"].IsValid));

        var broken = new Bank("banks/Broken");
        broken.Load();
        // The bank names an event that does not exist. That ends in a failed state instead of an
        // exception from Load.
        host.StepUntil(() => broken.WwiseObjectReference!.LoadState == BankLoadState.LoadFailed);
    }

    [Fact]
    public void What_is_posted_reaches_the_audio_device_through_its_bus()
    {
        content.Add("Volume.json", """{ "$type": "SoundRtpc", "Default": 1, "IsGlobal": true }""")
            .Add("Effects.json", """{ "$type": "SoundBus", "Scales": [{ "Rtpc": "Volume", "Curve": [[0, 0], [1, 1]] }] }""");
        Add("Mute", """{ "$type": "SetBusGain", "Bus": "Effects", "Gain": 0 }""");
        Add("Open", """{ "$type": "SetBusGain", "Bus": "Effects", "Gain": 1 }""");
        var ear = new Ear();
        SoundEngine.Start(ear);

        Post(Event("Hum", $$"""{ "$type": "PlaySound", {{OneSecond}}, "Loop": true, "Bus": "Effects" }"""));
        // Steps until the posted loop reaches the output, as it need not be audible at once.
        host.StepUntil(ear.Hears);

        Post(Assets.Get<SoundEvent>("Mute"));
        // This block may still contain the glide from the old gain to the new, so its answer is
        // dropped and the next one has to be silent.
        ear.Hears();
        Assert.False(ear.Hears());
        Post(Assets.Get<SoundEvent>("Open"));
        Assert.True(ear.Hears());
        // The curve maps 0 to a gain of 0. The number is global, so any object will do to set it.
        SoundEngine.SetRtpc(Assets.Get<SoundRtpc>("Volume"), 0, new SceneObject("Settings"));
        ear.Hears();
        Assert.False(ear.Hears());
    }

    private void Add(string id, string actions) => content.Add($"{id}.json", $$"""{ "$type": "SoundEvent", "Actions": [{{actions}}] }""");

    /// <summary>
    /// Reads the event back from the folder's store, which is also Assets.Store during a test, so
    /// events can name each other by id.
    /// </summary>
    private SoundEvent Event(string id, string actions)
    {
        Add(id, actions);
        return content.Store.Get<SoundEvent>(id);
    }

    /// <summary>
    /// Plays on a fresh object unless one is given. Silent posts get no callback, which keeps the
    /// end of a pause, resume or stop event out of the list.
    /// </summary>
    private void Post(SoundEvent e, SceneObject? on = null, bool silently = false) => SoundEngine.Post(e, on ?? new SceneObject("Speaker"),
        SoundCallbacks.AK_EndOfEvent | SoundCallbacks.AK_Marker,
        silently ? null : (_, kind, info) => heard.Add(kind == SoundCallbacks.AK_Marker ? info.Label! : "end"));

    /// <summary>
    /// Keeps the engine's fill callback instead of running it on a device's clock, so sound is
    /// mixed only when a test asks for it.
    /// </summary>
    private sealed class Ear : IAudioOutput
    {
        private readonly float[] samples = new float[4800];
        private Action<Span<float>> fill = _ => { };

        public void Start(Action<Span<float>> fill) => this.fill = fill;

        /// <summary>
        /// Each call mixes the next 4800 floats, which are 2400 stereo frames or 0.05 s, and so
        /// moves the sound on.
        /// </summary>
        public bool Hears()
        {
            fill(samples);
            return samples.Any(sample => Math.Abs(sample) > 0.01f);
        }
    }
}
