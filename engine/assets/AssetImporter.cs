namespace Trailvex.Engine;

/// <summary>
/// Makes assets of files that are not JSON: pictures, fonts, recordings. Every class that derives from it is found
/// by itself; it needs a constructor without parameters.
/// </summary>
public abstract class AssetImporter
{
    /// <summary>The endings of its files, with the dot: <c>.png</c>.</summary>
    public abstract IReadOnlyList<string> Endings { get; }

    public abstract Type AssetType { get; }

    /// <summary>Makes the asset; the store sets its id and name. Any exception is reported with the file's name.</summary>
    public abstract Asset Import(string path);
}
