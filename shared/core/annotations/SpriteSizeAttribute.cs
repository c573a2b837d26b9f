namespace OskelShared.Package.Core;

/// <summary>The size that a sprite should have.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public class SpriteSizeAttribute : Attribute
{
    public uint Length { get; set; }

    public uint Width { get; set; }
}
