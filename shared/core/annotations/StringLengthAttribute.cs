/*
 * Carries limits for an authored text; left unset, both lengths are 0 and AllowNull is false.
 */
namespace OskelShared.Package.Core;

/// <summary>Length limits of an authored text.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public class StringLengthAttribute : Attribute
{
    public uint MinLength { get; set; }

    public uint MaxLength { get; set; }

    public bool AllowNull { get; set; }
}
