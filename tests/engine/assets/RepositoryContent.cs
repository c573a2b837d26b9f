namespace Trailvex.Engine.Tests;

/// <summary>Locates the repository's content folder.</summary>
public static class RepositoryContent
{
    public static string Folder => Repository.Content;
}
