/*
 * Chooses a role and a piece of gear, named by content id or by the id of an owned instance.
 */
using System.ComponentModel.DataAnnotations;

namespace OskelShared.Package.Model.Economy.Equipment;

/// <summary>Also sent as a command while the player is in a party or match.</summary>
public class SetPlayerRoleAndLoadoutRequest : BaseServerCommand
{
    [Required(ErrorMessage = "No role specified.")]
    [GameDataExists(typeof(Role), ErrorCode = PlayFabErrorCode.ContentNotFound, ErrorMessage = "Role not found.")]
    public string? RoleId { get; set; }

    /// <summary>
    /// Null passes the guid check because an instance id may be given instead; the validation
    /// method then demands at least one of the two.
    /// </summary>
    [MustBeValidGuid(AllowNull = true, ErrorMessage = "Invalid gear id.")]
    [GameDataExists(typeof(Gear), ErrorCode = PlayFabErrorCode.ItemNotFound, ErrorMessage = "Gear not found for id.")]
    [ValidationMethod(nameof(RequiredIfItemInstanceIdNotSpecified))]
    public string? GearId { get; set; }
    public string? GearItemInstanceId { get; set; }

    /// <summary>
    /// The attribute on GearId finds this method by name. ValidationResult.Success is null, hence
    /// the nullable return type.
    /// </summary>
    public ValidationResult? RequiredIfItemInstanceIdNotSpecified() => GearId is null && GearItemInstanceId is null
        ? new ValidationResult("GearId is required when GearItemInstanceId is not specified.")
        : ValidationResult.Success;
}
