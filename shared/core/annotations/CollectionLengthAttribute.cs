/*
 * Carries an authored list's limits; left unset, they allow any size, a null list and null
 * elements.
 */
namespace OskelShared.Package.Core;

/// <summary>Size limits of an authored list.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public class CollectionLengthAttribute : Attribute
{
    public uint MinCount { get; set; }

    public uint MaxCount { get; set; } = uint.MaxValue;

    public bool AllowNull { get; set; } = true;

    public bool AllowNullElements { get; set; } = true;
}
