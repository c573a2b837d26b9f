/*
 * Names the reward to claim by event, optional task and reward entry.
 */
using System.ComponentModel.DataAnnotations;

namespace OskelShared.Package.Model.GameEvents;

public class ClaimEventRewardsRequest : BaseJsonObject
{
    /// <summary>
    /// Required already rejects null, so the guid check lets it pass and a missing id gives one
    /// message instead of two.
    /// </summary>
    [Required(ErrorMessage = "Missing event context id.")]
    [MustBeValidGuid(AllowNull = true, ErrorMessage = "Event context id must be a valid guid.")]
    public string? EventContextId { get; set; }

    /// <summary>Null for a reward of the event itself.</summary>
    [MustBeValidGuid(AllowNull = true, ErrorMessage = "Event task context id must be a valid guid if specified.")]
    public string? EventTaskContextId { get; set; }

    [MustBeValidGuid(ErrorMessage = "Reward entry ids must be valid guids.")]
    public string? RewardEntryId { get; set; }
}
