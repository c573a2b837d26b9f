/*
 * Finds a public parameterless method by name on the validated object's type, calls it on that
 * object and returns its result, where null means valid. The member's value is not passed on, so
 * the method has to read it from its own object.
 */
using System.ComponentModel.DataAnnotations;
using System.Diagnostics.CodeAnalysis;
using System.Reflection;

namespace OskelShared.Package.Utils;

/// <summary>A method of the record checks the member; the failure that it returns is used as it is.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public class ValidationMethodAttribute(string methodName) : ValidationAttribute
{
    /// <summary>
    /// Kept after the first lookup, so later checks with this attribute instance skip the search.
    /// </summary>
    private MethodInfo? method;

    public string MethodName { get; } = methodName ?? throw new ArgumentNullException(nameof(methodName));

    [SuppressMessage("Usage", "CA2201", Justification = "Broken content is reported as ApplicationException throughout the model.")]
    protected override ValidationResult? IsValid(object? value, ValidationContext context)
    {
        // A missing method throws, since the rule itself is then wrong and not the validated
        // value.
        method ??= context.ObjectType.GetMethods(BindingFlags.Instance | BindingFlags.Public).FirstOrDefault(IsCheck)
            ?? throw new ApplicationException(
                $"Could not find public instance method named {MethodName} in class {context.ObjectType.Name} with 0 parameters returning ValidationResult");
        // Exceptions from the check reach the caller as they are, without a
        // TargetInvocationException around them.
        return (ValidationResult?)method.Invoke(context.ObjectInstance, BindingFlags.DoNotWrapExceptions, null, null, null);
    }

    /// <summary>
    /// Overloads with parameters and generic methods are passed over, so they may share the name.
    /// </summary>
    private bool IsCheck(MethodInfo candidate) =>
        candidate.Name == MethodName
        && !candidate.IsGenericMethod
        && candidate.GetParameters().Length == 0
        && candidate.ReturnType.IsAssignableTo(typeof(ValidationResult));
}
