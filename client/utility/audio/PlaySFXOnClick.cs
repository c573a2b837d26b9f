using Trailvex.Client.UI;

namespace Trailvex.Client.Utility;

/// <summary>Plays a sound when a button is clicked: the one on the same object, unless a layout names another.</summary>
public class PlaySFXOnClick : Component
{
    internal Button? button;
    internal AsyncButton? asyncButton;
    internal SoundEvent? SFX;

    public void Play() => WWiseHelper.PostEventWithoutCallback(SFX);

    protected override void Awake()
    {
        if (button == null && asyncButton == null)
            (button, asyncButton) = (GetComponent<Button>(), GetComponent<AsyncButton>());
        // An asynchronous button is a button too, and should be heard once.
        if (ReferenceEquals(button, asyncButton))
            button = null;
        button?.OnClick.AddListener(Play);
        asyncButton?.OnClick.AddListener(Play);
    }

    protected override void OnDestroy()
    {
        button?.OnClick.RemoveListener(Play);
        asyncButton?.OnClick.RemoveListener(Play);
    }
}
