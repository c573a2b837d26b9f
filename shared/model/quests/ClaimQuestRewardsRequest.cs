/*
 * Identifies a reward to claim by the context ids of its quest line and quest, and by that of a
 * task when the reward belongs to the task.
 */
using System.ComponentModel.DataAnnotations;

namespace OskelShared.Package.Model.Quests;

public class ClaimQuestRewardsRequest : BaseJsonObject
{
    /// <summary>
    /// This is the ContextId of a QuestLineDetail, not its ContentId.
    /// </summary>
    [Required(ErrorMessage = "Missing quest line context id.")]
    [MustBeValidGuid(ErrorMessage = "Quest line context id must be a valid guid.")]
    public string? QuestLineContextId { get; set; }

    /// <summary>
    /// Likewise the ContextId of a QuestDetail.
    /// </summary>
    [Required(ErrorMessage = "Missing quest context id.")]
    [MustBeValidGuid(ErrorMessage = "Quest context id must be a valid guid.")]
    public string? QuestContextId { get; set; }

    /// <summary>Null for the quest's own reward.</summary>
    [MustBeValidGuid(AllowNull = true, ErrorMessage = "Quest-task context id must be a valid guid if specified.")]
    public string? TaskContextId { get; set; }
}
