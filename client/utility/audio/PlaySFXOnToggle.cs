namespace Trailvex.Client.Utility;

/// <summary>Plays a sound when a toggle is switched on: the one on the same object, unless a layout names another.</summary>
public class PlaySFXOnToggle : Component
{
    internal Toggle? toggle;
    internal SoundEvent? SFX;

    public void Play(bool on)
    {
        if (on)
            WWiseHelper.PostEventWithoutCallback(SFX);
    }

    protected override void Awake()
    {
        toggle ??= GetComponent<Toggle>();
        toggle?.OnValueChanged.AddListener(Play);
    }

    protected override void OnDestroy() => toggle?.OnValueChanged.RemoveListener(Play);
}
