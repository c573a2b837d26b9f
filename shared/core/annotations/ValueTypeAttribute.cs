namespace OskelShared.Package.Core;

/// <summary>The field accepts only values that provide this type, given directly or by the member that names it.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property, AllowMultiple = true)]
public class ValueTypeAttribute : AnyValueTypeAttribute
{
    public ValueTypeAttribute(Type baseValueType)
    {
        ArgumentNullException.ThrowIfNull(baseValueType);
        BaseValueType = baseValueType;
    }

    public ValueTypeAttribute(string nameOfTypeProvider) => NameOfTypeProvider = nameOfTypeProvider;

    public Type? BaseValueType { get; }

    public string? NameOfTypeProvider { get; }
}
