namespace OskelShared.Package.Core;

/// <summary>The size that a sprite should have.</summary>
public class SpriteSizeAttribute : Attribute
{
    public uint Length { get; set; }

    public uint Width { get; set; }
}
