using System.Collections;
using System.ComponentModel.DataAnnotations;
using System.Reflection;

namespace OskelShared.Package.Utils;

/// <summary>
/// A rule on a member of a request. Its failure reads "code|message", so that the receiver can answer with both. On a
/// collection it holds for each element.
/// </summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public abstract class ValidationWithErrorCodeAttribute : ValidationAttribute
{
    public PlayFabErrorCode ErrorCode { get; set; } = PlayFabErrorCode.InvalidParams;

    protected override ValidationResult? IsValid(object? value, ValidationContext context)
    {
        if (AsCollection(value) is { } collection)
            return IsCollectionValid(collection, context);
        return IsCollectionField(context) ? null : IsSingleValueValid(value, context);
    }

    protected virtual ValidationResult? IsCollectionValid(IEnumerable collection, ValidationContext context) =>
        collection.Cast<object?>().Select(element => IsSingleValueValid(element, context)).FirstOrDefault(result => result is not null);

    protected abstract ValidationResult? IsSingleValueValid(object? value, ValidationContext context);

    protected ValidationResult CreateValidationResult(ValidationContext context) =>
        new(GetErrorMessage($"Value for {context.DisplayName} was invalid."));

    protected string GetErrorMessage(string defaultErrorMessage) => $"{ErrorCode}|{ErrorMessage.TrimToNull() ?? defaultErrorMessage}";

    /// <summary>The value as a collection; null for a string or any other single value.</summary>
    protected static IEnumerable? AsCollection(object? value) => value is string ? null : value as IEnumerable;

    private static bool IsCollectionField(ValidationContext context)
    {
        if (context.MemberName is not { } path)
            return false;

        const BindingFlags anyInstance = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic;
        var name = path[(path.LastIndexOf('.') + 1)..];
        var type = context.ObjectType.GetProperty(name, anyInstance)?.PropertyType ?? context.ObjectType.GetField(name, anyInstance)?.FieldType;
        return type is not null && type != typeof(string) && type.IsAssignableTo(typeof(IEnumerable));
    }
}
