using System.Runtime.CompilerServices;

namespace Trailvex.Client.Tests;

/// <summary>Lets every test find the game's own content, unless it brings its own.</summary>
internal static class OwnContent
{
    [ModuleInitializer]
    internal static void Use() => Assets.Store = new(RepositoryContent.Folder);
}
