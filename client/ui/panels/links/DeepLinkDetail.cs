namespace Trailvex.Client.UI;

/// <summary>A link that has arrived, and the message that carried it.</summary>
public record DeepLinkDetail(DeepLink link, PushMessage? message);
