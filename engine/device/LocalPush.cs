namespace Trailvex.Engine;

/// <summary>Messages for this phone, brought by whoever is connected to the game's service.</summary>
public sealed class LocalPush : IPush
{
    private string? token;

    public event Action<string>? TokenReceived;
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
        return default;
    }

    /// <summary>Hands on a message that has arrived. May be called from any thread.</summary>
    public void Deliver(PushMessage message) => Loop.Post(() =>
    {
        if (token != null)
            MessageReceived?.Invoke(message);
    });
}
