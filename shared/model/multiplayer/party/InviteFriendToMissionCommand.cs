/*
 * Names the player to invite to a mission; the id can be set only through the constructor.
 */
using System.ComponentModel.DataAnnotations;
using Newtonsoft.Json;

namespace OskelShared.Package.Model.Multiplayer.Party;

[method: JsonConstructor]
public class InviteFriendToMissionCommand(string? invitedTitlePlayerId) : BaseServerCommand
{
    /// <summary>
    /// Validation fails for a null, empty or blank id.
    /// </summary>
    [Required(ErrorMessage = "Missing title player id of the player to invite.")]
    public string? InvitedTitlePlayerId { get; } = invitedTitlePlayerId;
}
