/*
 * Carries the code of the party that the player is invited to, with the link to open.
 */
using Newtonsoft.Json;

namespace OskelShared.Package.Model.Social;

/// <summary>A friend has invited the player to a party.</summary>
public class MissionInvitationPushNotificationData : BasePushNotificationData
{
    /// <summary>
    /// A null code becomes an empty string in both constructors, so PartyCode is never null.
    /// </summary>
    public MissionInvitationPushNotificationData(DeepLink deepLink, string? partyCode) : base(deepLink) => PartyCode = partyCode ?? "";

    /// <summary>
    /// The "linkId" name must match the one that the base class serializes, or the link is lost on
    /// reading.
    /// </summary>
    [JsonConstructor]
    public MissionInvitationPushNotificationData([JsonProperty("linkId")] string? deepLinkId, string? partyCode) : base(deepLinkId) =>
        PartyCode = partyCode ?? "";

    [JsonProperty("partyCode")] public string PartyCode { get; }
}
