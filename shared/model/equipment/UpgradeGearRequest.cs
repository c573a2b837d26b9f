/*
 * Names the gear instance to upgrade; a null, empty or blank id fails validation.
 */
using System.ComponentModel.DataAnnotations;

namespace OskelShared.Package.Model.Economy.Equipment;

public class UpgradeGearRequest : BaseJsonObject
{
    [Required(ErrorMessage = "Gear item instance id is required.")]
    public string? GearItemInstanceId { get; set; }
}
