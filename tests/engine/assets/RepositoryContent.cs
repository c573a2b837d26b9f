namespace Trailvex.Engine.Tests;

/// <summary>Locates the repository's content folder.</summary>
public static class RepositoryContent
{
    public static string Folder { get; } = Find();

    private static string Find()
    {
        for (var folder = new DirectoryInfo(AppContext.BaseDirectory); folder is not null; folder = folder.Parent)
            if (File.Exists(Path.Combine(folder.FullName, "Trailvex.slnx")))
                return Path.Combine(folder.FullName, "content");
        throw new DirectoryNotFoundException("The tests don't run inside the repository.");
    }
}
