/*
 * Names the player whose mission invitation is withdrawn, the reverse of
 * InviteFriendToMissionCommand.
 */
using System.ComponentModel.DataAnnotations;
using Newtonsoft.Json;

namespace OskelShared.Package.Model.Multiplayer.Party;

[method: JsonConstructor]
public class UninviteFriendToMissionCommand(string? uninvitedTitlePlayerId) : BaseServerCommand
{
    /// <summary>
    /// Validation fails for a null, empty or blank id.
    /// </summary>
    [Required(ErrorMessage = "Missing title player id of the player to un-invite.")]
    public string? UninvitedTitlePlayerId { get; } = uninvitedTitlePlayerId;
}
