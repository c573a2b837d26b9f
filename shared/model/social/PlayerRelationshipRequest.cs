using System.ComponentModel.DataAnnotations;

namespace OskelShared.Package.Model.Social;

/// <summary>Changes how the sender stands to another player; the function says in which way.</summary>
public class PlayerRelationshipRequest : BaseJsonObject
{
    [MinLength(1, ErrorMessage = "Invalid TargetTitlePlayerId value.")]
    public string? TargetTitlePlayerId { get; set; }
}
