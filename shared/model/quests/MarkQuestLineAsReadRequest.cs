/*
 * Names a quest line by its context id, with the read state to give it.
 */
using System.ComponentModel.DataAnnotations;

namespace OskelShared.Package.Model.Quests;

public class MarkQuestLineAsReadRequest : BaseJsonObject
{
    [Required(ErrorMessage = "Missing quest line context id.")]
    [MustBeValidGuid(ErrorMessage = "Quest line context id must be a valid guid.")]
    public string? QuestLineContextId { get; set; }
    /// <summary>
    /// False when left out, so marking as read has to be asked for.
    /// </summary>
    public bool MarkAsRead { get; set; }
}
