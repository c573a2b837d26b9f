namespace OskelShared.Tests;

/// <summary>The game's own content, read from the repository.</summary>
public static class GameContent
{
    public static AssetStore Store { get; } = new(RepositoryContent.Folder);

    /// <summary>Registers all game data until the result is disposed.</summary>
    public static TestContent Register() => new(Task.Run(async () => await Store.LoadAllAsync<GameData>("game-data")).Result);
}
