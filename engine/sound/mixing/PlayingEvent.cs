/*
 * Runs one posted event along two paths. Play creates its sounds and awaits their Run, which keeps
 * game time and raises callbacks, while Start hands their mixed halves to the mixer to be heard.
 * Without audible output the first path runs alone, so the event still takes its time.
 */
namespace Trailvex.Engine;

/// <summary>A posted event until its last sound has ended.</summary>
internal sealed class PlayingEvent(
    SoundEvent soundEvent, SceneObject on, SoundCallbacks flags, Action<object?, SoundCallbacks, SoundCallbackInfo>? callback, object? cookie)
{
    private PlayingSound[] sounds = [];

    public SoundEvent Event => soundEvent;
    public SceneObject On => on;
    public bool IsStopped { get; private set; }

    public async FrameTask Play(IEnumerable<PlaySound> actions)
    {
        sounds = [.. actions.Select(action => new PlayingSound(action, this))];
        // Must come before the samples arrive: while there are none, MoveTo sets the volume at
        // once instead of fading.
        Refresh(0);
        if (SoundEngine.IsAudible)
            Start().Forget();
        if (sounds.Length > 0)
            await FrameTask.WhenAll(sounds.Select(sound => sound.Run()));
        else
            await FrameTask.NextFrame();
    }

    public void Tell(SoundCallbacks kind, string? label = null)
    {
        if (callback != null && (flags & kind) != 0)
            Callback.Run(() => callback(cookie, kind, new SoundCallbackInfo(label)), on);
    }

    public void Stop(float fade)
    {
        // Also holds before Play has made any sounds; SpeechQueue reads it to skip a line stopped
        // while waiting.
        IsStopped = true;
        Each(sound => sound.Stop(fade));
    }

    public void Pause(float fade) => Each(sound => sound.Pause(fade));
    public void Resume(float fade) => Each(sound => sound.Resume(fade));
    public void Refresh(float seconds) => Each(sound => sound.Refresh(seconds));

    private void Each(Action<PlayingSound> action) => Array.ForEach(sounds, action);

    /// <summary>Starts all sounds of the event together, once all are rendered.</summary>
    private async Task Start()
    {
        // Added before rendering ends, so a sound stopped meanwhile leaves the mixer by itself.
        Each(sound => SoundEngine.Mixer.Add(sound.Mixed));
        var samples = await Task.WhenAll(sounds.Select(sound => sound.Samples));
        SoundEngine.Mixer.Change(() =>
        {
            for (var i = 0; i < samples.Length; i++)
                sounds[i].Mixed.Samples = samples[i];
        });
    }
}
