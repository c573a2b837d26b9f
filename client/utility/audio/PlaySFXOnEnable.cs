namespace Trailvex.Client.Utility;

/// <summary>Is heard whenever its object appears, and a second time a little later.</summary>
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
