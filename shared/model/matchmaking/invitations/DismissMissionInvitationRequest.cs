/*
 * Names the sender whose mission invitation is to be dismissed.
 */
using System.ComponentModel.DataAnnotations;
using Newtonsoft.Json;

namespace OskelShared.Package.Model.Matchmaking.Party;

/// <summary>
/// The property has no setter, so JSON is read through the constructor.
/// </summary>
[method: JsonConstructor]
public class DismissMissionInvitationRequest(string? senderTitlePlayerId) : BaseJsonObject
{
    [Required(ErrorMessage = "Missing title player id of the sender whose invite is being dismissed.")]
    public string? SenderTitlePlayerId { get; } = senderTitlePlayerId;
}
