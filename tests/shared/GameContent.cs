/*
 * Gives the tests one shared store, created on first use and kept for the whole test run.
 */
using Trailvex.Engine;

namespace OskelShared.Tests;

/// <summary>The game's own content, read from the repository.</summary>
public static class GameContent
{
    public static AssetStore Store { get; } = new(FindFolder());

    private static string FindFolder()
    {
        // Climbs from the test's output folder to the nearest one that holds the solution file;
        // content lies beside it.
        for (var folder = new DirectoryInfo(AppContext.BaseDirectory); folder is not null; folder = folder.Parent)
            if (File.Exists(Path.Combine(folder.FullName, "Trailvex.slnx"))) return Path.Combine(folder.FullName, "content");
        throw new DirectoryNotFoundException("The tests don't run inside the repository.");
    }
}
