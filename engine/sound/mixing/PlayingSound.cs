/*
 * Keeps two views of one sound in step: a clock in game time and the MixedSound that the mixer
 * renders. Run walks the clock from marker to marker through Reach. Stop, Pause and Resume change
 * the state, pass it to the mixer through Refresh and then cancel the token, so that a waiting
 * Reach looks at the state again; the state must therefore be set before the cancel.
 */
using System.Diagnostics.CodeAnalysis;

namespace Trailvex.Engine;

/// <summary>One sound of a posted event, from its start to its end in game time.</summary>
[SuppressMessage("Design", "CA1001", Justification = "A token source without a timer or a wait handle holds nothing to release.")]
internal sealed class PlayingSound(PlaySound action, PlayingEvent owner)
{
    /// <summary>
    /// Read once, since NextPitch moves on to the next of the action's Steps.
    /// </summary>
    private readonly float pitch = action.NextPitch(owner.On);
    private readonly MixedSound mixed = new(action.Loop, action.Pan, action.Delay);
    private CancellationTokenSource changed = new();
    private TimeSpan start = SoundEngine.Now;
    private TimeSpan? pausedAt;
    private bool isStopped;

    public MixedSound Mixed => mixed;
    public Task<SoundSamples> Samples => action.PrepareAsync();

    /// <summary>Raises the marker callbacks and completes when the sound ends.</summary>
    public async FrameTask Run()
    {
        var ratio = PlaySound.Ratio(pitch);
        // A 2 s sound pitched up 12 semitones has ratio 2 and a round of 1 s; marker times shrink
        // alike.
        var round = TimeSpan.FromSeconds((action.Sound?.Seconds(action.Loop) ?? 0) / ratio);
        var markers = action.Markers.OrderBy(marker => marker.Seconds)
            .Select(marker => (At: TimeSpan.FromSeconds(marker.Seconds / ratio), marker.Label))
            .ToArray();
        var begun = TimeSpan.FromSeconds(action.Delay);
        do
        {
            foreach (var (at, label) in markers.Where(marker => marker.At <= round))
            {
                if (!await Reach(begun + at))
                    return;
                owner.Tell(SoundCallbacks.AK_Marker, label);
            }
            begun += round;
            if (!await Reach(begun))
                return;
        }
        while (action.Loop && round > TimeSpan.Zero && owner.On.Exists());
        // The mixer repeats a loop until it is stopped, so it must be told when the rounds end
        // here.
        if (action.Loop)
            Stop(0);
    }

    public void Stop(float fade)
    {
        isStopped = true;
        Refresh(fade);
        changed.Cancel();
    }

    public void Pause(float fade)
    {
        // A second pause keeps the first time, which Resume needs to measure the whole gap.
        pausedAt ??= SoundEngine.Now;
        Refresh(fade);
        changed.Cancel();
    }

    public void Resume(float fade)
    {
        if (pausedAt is not { } since)
            return;
        // Moves the clock's origin by the gap: paused at 10 s and resumed at 14 s, what remains
        // comes 4 s later.
        start += SoundEngine.Now - since;
        pausedAt = null;
        Refresh(fade);
        changed.Cancel();
    }

    /// <summary>Applies the current bus gains and RTPC values, fading over <paramref name="seconds"/>.</summary>
    public void Refresh(float seconds)
    {
        var volume = action.Volume * (action.Bus?.Total ?? 1);
        var semitones = pitch;
        var cutoff = MixedSound.OpenCutoff;
        foreach (var scale in action.Scales)
        {
            var value = scale.On(owner.On);
            switch (scale.Property)
            {
                case SoundProperty.Volume:
                    volume *= value;
                    break;
                case SoundProperty.Pitch:
                    semitones += value;
                    break;
                default:
                    // The lowest cutoff wins, whatever the order of the scales.
                    cutoff = Math.Min(cutoff, value);
                    break;
            }
        }
        SoundEngine.Mixer.Change(() =>
        {
            mixed.IsPaused = pausedAt != null;
            mixed.IsStopped = isStopped;
            mixed.MoveTo(volume, seconds);
            mixed.Ratio = PlaySound.Ratio(semitones);
            mixed.Cutoff = cutoff;
        });
    }

    /// <summary>Waits until playback reaches <paramref name="time"/>; false when the sound was stopped.</summary>
    private async FrameTask<bool> Reach(TimeSpan time)
    {
        while (!isStopped)
        {
            var left = start + time - SoundEngine.Now;
            if (pausedAt == null && left <= TimeSpan.Zero)
                return true;
            try
            {
                // While paused, the wait is left to be ended by a cancel.
                await FrameTask.Delay(pausedAt == null ? left : TimeSpan.MaxValue, DelayKind.Unscaled, changed.Token);
            }
            catch (OperationCanceledException)
            {
                // A cancelled source stays cancelled, so the next wait needs a new one; the loop
                // then recomputes what is left.
                changed = new();
            }
        }
        return false;
    }
}
