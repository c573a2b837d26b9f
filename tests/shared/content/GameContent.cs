using Trailvex.Engine;

namespace OskelShared.Tests;

/// <summary>The game's own content, read from the repository.</summary>
public static class GameContent
{
    public static AssetStore Store { get; } = new(FindFolder());

    /// <summary>All of it in a registry, until that is disposed.</summary>
    public static TestContent Register() => new(Directory.EnumerateFiles(Store.Folder, "*.json", SearchOption.AllDirectories)
        .Select(path => Path.ChangeExtension(Path.GetRelativePath(Store.Folder, path), null).Replace('\\', '/'))
        .Select(Store.Get<Asset>).OfType<GameData>());

    private static string FindFolder()
    {
        for (var folder = new DirectoryInfo(AppContext.BaseDirectory); folder is not null; folder = folder.Parent)
            if (File.Exists(Path.Combine(folder.FullName, "Trailvex.slnx"))) return Path.Combine(folder.FullName, "content");
        throw new DirectoryNotFoundException("The tests don't run inside the repository.");
    }
}
