/*
 * Add writes files below a fresh temporary directory, and Store reads them through one AssetStore
 * made on first use.
 */
namespace Trailvex.Engine.Tests;

/// <summary>A temporary content folder, deleted on disposal.</summary>
public sealed class ContentFolder : IDisposable
{
    public string Path { get; } = Directory.CreateTempSubdirectory("content").FullName;

    public AssetStore Store => field ??= new AssetStore(Path);

    /// <summary>
    /// An existing file is overwritten, which is how tests mend broken content.
    /// </summary>
    public ContentFolder Add(string file, string text)
    {
        var path = System.IO.Path.Combine(Path, file);
        Directory.CreateDirectory(System.IO.Path.GetDirectoryName(path)!);
        File.WriteAllText(path, text);
        return this;
    }

    public void Dispose() => Directory.Delete(Path, recursive: true);
}
