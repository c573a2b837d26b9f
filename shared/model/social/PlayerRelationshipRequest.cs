using System.ComponentModel.DataAnnotations;

namespace OskelShared.Package.Model.Social;

/// <summary>Names the player whose relationship to the caller a function changes.</summary>
public class PlayerRelationshipRequest : BaseJsonObject
{
    [MinLength(1, ErrorMessage = "Invalid TargetTitlePlayerId value.")]
    public string? TargetTitlePlayerId { get; set; }
}
