namespace Trailvex.Client.Utility;

/// <summary>Plays a sound when its object is enabled, and again after a short delay.</summary>
public class PlaySFXOnEnable : Component
{
    internal SoundEvent? SFX;
    internal SoundEvent? delayedSfx;
    internal int delayMilliseconds = 1000;

    public void Play(SoundEvent? sfx) => WWiseHelper.PostEventWithoutCallback(sfx);

    public async FrameTask PlaySequence()
    {
        Play(SFX);
        await FrameTask.Delay(delayMilliseconds);
        if (HasDelayedSfx())
            Play(delayedSfx);
    }

    public bool HasDelayedSfx() => delayedSfx.Exists();

    protected override void OnEnable() => PlaySequence().Forget();
}
