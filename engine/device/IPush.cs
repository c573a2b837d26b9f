namespace Trailvex.Engine;

/// <summary>Messages that the game's service sends to this phone.</summary>
public interface IPush
{
    FrameTask<string> GetTokenAsync();
    FrameTask DeleteTokenAsync();
    event Action<string> TokenReceived;
    event Action<PushMessage> MessageReceived;
}
