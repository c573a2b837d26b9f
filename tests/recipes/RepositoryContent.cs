/*
 * Merges the repository's content and the sample's into one folder when the class is first used,
 * and gives out its path. Static initializers run in the order in which they are written, so
 * Sample has to stay above Folder, which reads it.
 */
namespace Trailvex.Engine.Tests;

/// <summary>The content that the linked fixtures use here: a copy of the game's, with the sample's files added.</summary>
public static class RepositoryContent
{
    public static string Sample { get; } = Path.Combine(Repository.Root, "tests", "recipes", "sample");
    public static string Folder { get; } = Merge(Repository.Content, Path.Combine(Sample, "content"));

    private static string Merge(params string[] sources)
    {
        var merged = Path.Combine(AppContext.BaseDirectory, "content-with-sample");
        // A folder left by an earlier run would make the copies below fail and keep files that
        // have since been deleted.
        if (Directory.Exists(merged))
            Directory.Delete(merged, recursive: true);
        foreach (var source in sources)
            foreach (var file in Directory.EnumerateFiles(source, "*", SearchOption.AllDirectories))
            {
                var copy = Path.Combine(merged, Path.GetRelativePath(source, file));
                Directory.CreateDirectory(Path.GetDirectoryName(copy)!);
                // Copying does not overwrite, so a sample file with the path of a game file
                // throws: the sample can add content but not replace it.
                File.Copy(file, copy);
            }
        return merged;
    }
}
