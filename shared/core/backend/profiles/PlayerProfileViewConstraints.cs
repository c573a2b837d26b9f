/*
 * Selects profile parts by one switch each, sent as GetPlayerProfileRequest's ProfileConstraints.
 * The switches start as false, so a new object selects nothing and the caller turns on what it
 * will read. PlayerProfileModel has properties for contact emails, creation, display name, last
 * login and tags.
 */
namespace OskelShared.Package.Core;

/// <summary>The parts of a profile that the caller wants.</summary>
public class PlayerProfileViewConstraints
{
    public bool ShowAvatarUrl { get; set; }
    public bool ShowBannedUntil { get; set; }
    public bool ShowCampaignAttributions { get; set; }
    public bool ShowContactEmailAddresses { get; set; }
    public bool ShowCreated { get; set; }
    public bool ShowDisplayName { get; set; }
    public bool ShowExperimentVariants { get; set; }
    public bool ShowLastLogin { get; set; }
    public bool ShowLinkedAccounts { get; set; }
    public bool ShowLocations { get; set; }
    public bool ShowMemberships { get; set; }
    public bool ShowOrigination { get; set; }
    public bool ShowPushNotificationRegistrations { get; set; }
    public bool ShowStatistics { get; set; }
    public bool ShowTags { get; set; }
    public bool ShowTotalValueToDateInUsd { get; set; }
    public bool ShowValuesToDate { get; set; }
}
