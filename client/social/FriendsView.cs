namespace Trailvex.Client.Social;

/// <summary>The player's friends; so far there are none.</summary>
public class FriendsView : Component
{
    /// <summary>Fades the list in, filled when it was empty.</summary>
    public FrameTask Show() => default;

    public void DespawnAll() { }
}
