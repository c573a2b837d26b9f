namespace Trailvex.Engine;

/// <summary>Messages for this phone, brought by whoever is connected to the game's service.</summary>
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
    /// Hands on a message that has arrived. While the game is in the background the phone shows it as a banner, and the game hears of
    /// it only when that is clicked. May be called from any thread.
    /// </summary>
    /// <param name="addressee">The token that it was sent to; a message for a deleted one is dropped.</param>
    public void Deliver(string addressee, PushMessage message) => Loop.Post(() =>
    {
        if (addressee != token)
            return;
        if (Device.Screen.IsGameFocused || !message.HasNotification)
            Raise(addressee, message);
        else
            Device.Screen.ShowBanner(message.Title ?? "", message.Body ?? "", onClick: () => Raise(addressee, new(null, null, message.Data, Opened: true)));
    });

    private void Raise(string addressee, PushMessage message)
    {
        if (addressee == token)
            MessageReceived?.Invoke(message);
    }
}
