using System.Runtime.CompilerServices;

namespace Trailvex.Engine;

/// <summary>Plays authored events. Time, markers and ends are the same without an audio device.</summary>
public static class SoundEngine
{
    private const float DuckingSeconds = 0.25f;

    private static readonly ConditionalWeakTable<SceneObject, SoundObject> objects = [];
    private static readonly SoundObject game = new();
    private static readonly Dictionary<string, SoundState> states = [];
    private static readonly List<PlayingEvent> playing = [];
    private static SpeechQueue speech = NewSpeechQueue();
    private static uint lastId;

    /// <summary>The language of spoken lines and of their banks.</summary>
    public static string CurrentLanguage => "English(US)";

    /// <summary>False without an audio output, when no samples are rendered.</summary>
    internal static bool IsAudible { get; private set; }

    internal static SoundMixer Mixer { get; } = new();

    internal static bool IsSpeaking => speech.IsSpeaking;

    /// <summary>Unscaled game time.</summary>
    internal static TimeSpan Now => GameLoop.Main!.Clock.UnscaledTotal;

    /// <summary>Runs the event's actions on this object. The callback comes on the main thread in a later frame, for the kinds that the flags name.</summary>
    /// <returns>The playing id.</returns>
    public static uint Post(
        SoundEvent e, SceneObject on, SoundCallbacks flags = 0, Action<object?, SoundCallbacks, SoundCallbackInfo>? callback = null, object? cookie = null)
    {
        ArgumentNullException.ThrowIfNull(e);
        World.RequireMainThread();
        Run(new PlayingEvent(e, on, flags, callback, cookie)).Forget();
        return ++lastId;
    }

    public static bool IsPlaying(SoundEvent e) => playing.Exists(posted => posted.Event == e && !posted.IsStopped);

    /// <summary>Sets the value of the switch's group for this object.</summary>
    public static void SetSwitch(SoundSwitch s, SceneObject on) => objects.GetOrCreateValue(on).Switches[s.Group] = s;

    /// <summary>Sets the global value of the state's group.</summary>
    public static void SetState(SoundState s) => states[s.Group] = s;

    public static void SetRtpc(SoundRtpc p, float value, SceneObject on)
    {
        World.RequireMainThread();
        (p.IsGlobal ? game : objects.GetOrCreateValue(on)).Values[p] = value;
        Refresh(0);
    }

    public static float GetRtpc(SoundRtpc p, SceneObject on) => ValueOf(p, on);

    /// <summary>Connects the mixer to the audio output.</summary>
    internal static void Start(IAudioOutput audio)
    {
        IsAudible = true;
        audio.Start(Mixer.Fill);
    }

    /// <summary>Resets all state at the end of the game.</summary>
    internal static void Close()
    {
        IsAudible = false;
        Mixer.Clear();
        playing.Clear();
        speech = NewSpeechQueue();
        states.Clear();
        game.Values.Clear();
        objects.Clear();
    }

    internal static SoundSwitch? SwitchOf(string group, SceneObject on) =>
        objects.TryGetValue(on, out var choices) ? choices.Switches.GetValueOrDefault(group) : null;

    internal static SoundState? StateOf(string group) => states.GetValueOrDefault(group);

    internal static float ValueOf(SoundRtpc p, SceneObject? on)
    {
        var owner = p.IsGlobal || on == null ? game : objects.TryGetValue(on, out var own) ? own : null;
        return owner != null && owner.Values.TryGetValue(p, out var value) ? value : p.Default;
    }

    private static async FrameTask Run(PlayingEvent posted)
    {
        if (posted.On.Exists() && !(posted.Event.IsExclusive && IsPlaying(posted.Event)))
        {
            var actions = posted.Event.Choose(posted.On);
            foreach (var action in actions)
                if (action is not PlaySound)
                    Do(action, posted).Forget();
            playing.Add(posted);
            await posted.Play(actions.OfType<PlaySound>());
            playing.Remove(posted);
        }
        else
            await FrameTask.NextFrame();
        posted.Tell(SoundCallbacks.AK_EndOfEvent);
    }

    private static async FrameTask Do(SoundAction action, PlayingEvent posted)
    {
        if (action.Delay > 0)
            await FrameTask.Delay(TimeSpan.FromSeconds(action.Delay), DelayKind.Unscaled);
        switch (action)
        {
            case SoundControl control:
                foreach (var other in playing.Where(p => (control.Event == null || p.Event == control.Event) && (!control.OnlyHere || p.On == posted.On))
                    .ToArray())
                    control.Apply(other);
                break;
            case SetBusGain { Bus: { } bus } set:
                bus.Gain = set.Gain;
                Refresh(set.Fade);
                break;
            case Speak line when !posted.IsStopped:
                var spoken = new PlayingEvent(posted.Event, posted.On, SoundCallbacks.None, null, null);
                playing.Add(spoken);
                await speech.Say(line, spoken);
                playing.Remove(spoken);
                break;
        }
    }

    private static SpeechQueue NewSpeechQueue() => new(() => Refresh(DuckingSeconds));

    private static void Refresh(float seconds)
    {
        foreach (var posted in playing)
            posted.Refresh(seconds);
    }

    /// <summary>The switches and RTPC values of one scene object.</summary>
    private sealed class SoundObject
    {
        public Dictionary<string, SoundSwitch> Switches { get; } = [];
        public Dictionary<SoundRtpc, float> Values { get; } = [];
    }
}
