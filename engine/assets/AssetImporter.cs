namespace Trailvex.Engine;

/// <summary>
/// Imports files that are not JSON: pictures, fonts, recordings. Subclasses are discovered by reflection and need a parameterless constructor.
/// </summary>
public abstract class AssetImporter
{
    /// <summary>The file extensions, with the dot: <c>.png</c>.</summary>
    public abstract IReadOnlyList<string> Endings { get; }

    public abstract Type AssetType { get; }

    /// <summary>Makes the asset; the store sets its id and name. Any exception is reported with the file's name.</summary>
    public abstract Asset Import(string path);
}
