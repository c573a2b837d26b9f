namespace Trailvex.Engine;

/// <summary>One cut of a typeface.</summary>
public sealed class Font : Asset
{
    public static Font FromFile(string path) => throw new NotImplementedException();
}
