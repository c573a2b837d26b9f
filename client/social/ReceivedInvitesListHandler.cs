namespace Trailvex.Client.Social;

/// <summary>The invitations of friends to their parties; so far nobody sends any.</summary>
public class ReceivedInvitesListHandler : Component
{
    /// <summary>Fetches the invitations anew.</summary>
    public FrameTask Refresh() => default;
}
