/*
 * Checks the text form of a value with IsValidPartyCodeValue; null fails unless AllowNull is set.
 */
using System.ComponentModel.DataAnnotations;

namespace OskelShared.Package.Utils;

public class ValidPartyCodeAttribute : ValidationWithErrorCodeAttribute
{
    public bool AllowNull { get; set; }

    protected override ValidationResult? IsSingleValueValid(object? value, ValidationContext context) =>
        (value?.ToString() is { } text ? text.IsValidPartyCodeValue() : AllowNull) ? null : CreateValidationResult(context);
}
