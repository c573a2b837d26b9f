namespace Trailvex.Engine;

/// <summary>Push messages for this phone, delivered by the host's connection to the game service.</summary>
public sealed class LocalPush : IPush
{
    private string? token;

    public event Action<string>? TokenReceived;
    public event Action? TokenDeleted;
    public event Action<PushMessage>? MessageReceived;

    public FrameTask<string> GetTokenAsync()
    {
        World.RequireMainThread();
        if (token == null)
        {
            token = Guid.NewGuid().ToString("N");
            TokenReceived?.Invoke(token);
        }
        return FrameTask<string>.FromResult(token);
    }

    public FrameTask DeleteTokenAsync()
    {
        token = null;
        TokenDeleted?.Invoke();
        return default;
    }

    /// <summary>
    /// Delivers a received message. In the background the phone shows a banner, and the game gets the message only when that is clicked. Thread-safe.
    /// </summary>
    /// <param name="addressee">The token that it was sent to; a message for a deleted one is dropped.</param>
    public void Deliver(string addressee, PushMessage message) => Loop.Post(() =>
    {
        if (addressee != token)
            return;
        if (Device.Screen.IsGameFocused || !message.HasNotification)
            Raise(addressee, message);
        else
            Device.Screen.ShowBanner(
                message.Title ?? "", message.Body ?? "", onClick: () => Raise(addressee, new(null, null, message.Data, NotificationOpened: true)));
    });

    private void Raise(string addressee, PushMessage message)
    {
        if (addressee == token)
            MessageReceived?.Invoke(message);
    }
}
