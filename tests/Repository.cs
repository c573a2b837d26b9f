/*
 * Locates the checkout by climbing from the folder of the test binaries to the nearest one that
 * holds Trailvex.slnx.
 */
namespace Trailvex.Tests;

/// <summary>The checkout that the tests were built in.</summary>
internal static class Repository
{
    public static string Root { get; } = FindRoot();
    /// <summary>
    /// Must stay below Root, because static initialisers run in textual order.
    /// </summary>
    public static string Content { get; } = Path.Combine(Root, "content");

    private static string FindRoot()
    {
        for (var folder = new DirectoryInfo(AppContext.BaseDirectory); folder is not null; folder = folder.Parent)
            if (File.Exists(Path.Combine(folder.FullName, "Trailvex.slnx")))
                return folder.FullName;
        throw new DirectoryNotFoundException("The tests don't run inside the repository.");
    }
}
