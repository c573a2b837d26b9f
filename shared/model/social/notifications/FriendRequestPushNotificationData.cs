/*
 * Carries the sender of a friend request with the link to open. Code that has a DeepLink uses the
 * first constructor; deserialization uses the second, where the base class finds the link by its
 * id.
 */
using Newtonsoft.Json;

namespace OskelShared.Package.Model.Social;

/// <summary>Someone has asked to be friends.</summary>
public class FriendRequestPushNotificationData : BasePushNotificationData
{
    public FriendRequestPushNotificationData(DeepLink deepLink, string? senderTitlePlayerId, string? senderDisplayName) : base(deepLink)
    {
        SenderTitlePlayerId = senderTitlePlayerId;
        SenderDisplayName = senderDisplayName;
    }

    /// <summary>
    /// The properties have no setters, so Json.NET fills them through this constructor. It matches
    /// parameters to JSON names, so renaming a parameter can lose its value.
    /// </summary>
    [JsonConstructor]
    public FriendRequestPushNotificationData(
        [JsonProperty("linkId")] string? deepLinkId, string? senderTitlePlayerId, string? senderDisplayName) : base(deepLinkId)
    {
        SenderTitlePlayerId = senderTitlePlayerId;
        SenderDisplayName = senderDisplayName;
    }

    public string? SenderTitlePlayerId { get; }
    public string? SenderDisplayName { get; }
}
