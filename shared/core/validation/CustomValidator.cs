/*
 * Walks the public properties and then the public fields of an object and applies the validation
 * attributes found on each. One context serves the whole walk and is renamed for each member.
 * ValidateObjectAttribute calls back into it for nested records and passes a prefix, so that
 * failures name the full path.
 */
using System.ComponentModel.DataAnnotations;
using System.Reflection;

namespace OskelShared.Package.Utils;

/// <summary>Validates a record by the rules on its members.</summary>
public static class CustomValidator
{
    /// <summary>
    /// Stops at the first member that breaks a rule; <paramref name="results"/> then holds all of that member's failures.
    /// </summary>
    public static bool TryValidateObject(object value, out List<ValidationResult> results, string? fieldPrefix = null)
    {
        results = [];
        var context = new ValidationContext(value);
        foreach (var (member, read) in MembersOf(value.GetType()))
        {
            // Members without rules are skipped before their value is read, so their getters do
            // not run.
            var rules = member.GetCustomAttributes<ValidationAttribute>(true).ToArray();
            if (rules.Length == 0)
                continue;

            // With the prefix "Items[2]" the member Name becomes "Items[2].Name".
            context.MemberName = fieldPrefix is null ? member.Name : $"{fieldPrefix}.{member.Name}";
            // Set for each member, because the shared context would otherwise keep the previous
            // member's display name.
            context.DisplayName = member.GetCustomAttribute<DisplayAttribute>()?.GetName() ?? context.MemberName;
            if (!Validator.TryValidateValue(read(value)!, context, results, rules))
                return false;
        }

        return true;
    }

    private static IEnumerable<(MemberInfo Member, Func<object, object?> Read)> MembersOf(Type type)
    {
        foreach (var property in type.GetProperties(BindingFlags.Instance | BindingFlags.Public))
        {
            // An indexer cannot be read without arguments.
            if (property.CanRead && property.GetIndexParameters().Length == 0)
                yield return (property, property.GetValue);
        }

        foreach (var field in type.GetFields(BindingFlags.Instance | BindingFlags.Public))
            yield return (field, field.GetValue);
    }
}
