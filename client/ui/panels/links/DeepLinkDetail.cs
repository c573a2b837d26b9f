namespace Trailvex.Client.UI;

/// <summary>A received deep link and the push message that carried it.</summary>
public record DeepLinkDetail(DeepLink link, PushMessage? message);
