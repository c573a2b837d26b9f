/*
 * Validates nested records by handing them to CustomValidator, which may meet this attribute again
 * one level down. For a collection the elements are checked first and then the collection object
 * itself. The first nested failure is returned unchanged, so this attribute's own error code and
 * message serve only for disallowed nulls.
 */
using System.Collections;
using System.ComponentModel.DataAnnotations;

namespace OskelShared.Package.Utils;

/// <summary>A nested record, or each record of a collection, must follow its own rules.</summary>
public class ValidateObjectAttribute : ValidationWithErrorCodeAttribute
{
    public bool AllowNullObject { get; set; } = true;

    public bool AllowNullCollectionElements { get; set; }

    protected override ValidationResult? IsValid(object? value, ValidationContext context)
    {
        if (value is null)
            return AllowNullObject ? null : CreateValidationResult(context);

        // A collection class can carry rules on its own members, hence the second check when its
        // elements pass.
        var failure = AsCollection(value) is { } collection ? IsCollectionValid(collection, context) : null;
        return failure ?? FirstFailure(value, context.MemberName);
    }

    protected override ValidationResult? IsCollectionValid(IEnumerable collection, ValidationContext context)
    {
        var index = 0;
        foreach (var element in collection)
        {
            if (element is null && !AllowNullCollectionElements)
                return CreateValidationResult(context);
            if (element is not null && FirstFailure(element, $"{context.MemberName}[{index}]") is { } failure)
                return failure;
            // Allowed nulls count too, so the index in a failure's path is the element's real
            // position.
            index++;
        }

        return null;
    }

    /// <summary>
    /// Not reached from IsValid, which replaces the inherited dispatch between collections and
    /// single values.
    /// </summary>
    protected override ValidationResult? IsSingleValueValid(object? value, ValidationContext context) =>
        throw new NotSupportedException("A nested record is validated as a whole.");

    /// <summary>
    /// A false result means that at least one failure was added, so the first entry exists.
    /// </summary>
    private static ValidationResult? FirstFailure(object value, string? prefix) =>
        CustomValidator.TryValidateObject(value, out var results, prefix) ? null : results[0];
}
