/*
 * Rejects a member, or an element of a collection, that equals one of the listed values. Equality
 * includes the boxed type, so an int 0 does not match a long 0.
 */
using System.ComponentModel.DataAnnotations;

namespace OskelShared.Package.Utils;

public class CanNotBeAttribute(params object?[] disallowedValues) : ValidationWithErrorCodeAttribute
{
    public IReadOnlyList<object?> DisallowedValues { get; } = disallowedValues;

    protected override ValidationResult? IsSingleValueValid(object? value, ValidationContext context) =>
        DisallowedValues.Contains(value) ? CreateValidationResult(context) : null;
}
