using Newtonsoft.Json;

namespace OskelShared.Package.Model.Social;

/// <summary>The data of a push message, with the screen that it leads to.</summary>
public abstract class BasePushNotificationData : BaseJsonObject
{
    protected BasePushNotificationData(DeepLink deepLink)
    {
        DeepLink = deepLink;
        DeepLinkId = deepLink.Id;
    }

    protected BasePushNotificationData(string? deepLinkId)
    {
        DeepLinkId = deepLinkId ?? "";
        DeepLink = ContentLink<DeepLink>.Find(deepLinkId);
    }

    [JsonProperty("linkId")] public string DeepLinkId { get; }

    [JsonIgnore] public DeepLink? DeepLink { get; }
}
