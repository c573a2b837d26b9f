/*
 * Holds the sample to its description in two ways. One test compares the code blocks of the
 * document with the sample's files, path by path and text by text, with Listing finding the
 * blocks. The other starts a game and calls the greeting through the client's service, so that
 * request checks, the single grant and the client's inventory are tested together.
 */
using System.Text.RegularExpressions;
using Trailvex.Client.Greeting;
using Trailvex.Client.Host;
using Trailvex.Client.Player;

namespace Trailvex.Game.Tests;

/// <summary>Plays the game with the sample of <c>docs/recipes.md</c> added to it.</summary>
public sealed partial class RecipeTests
{
    [Fact]
    public void The_text_shows_exactly_the_files_of_the_sample()
    {
        var text = File.ReadAllText(Path.Combine(Repository.Root, "docs", "recipes.md")).ReplaceLineEndings("\n");
        var shown = Listing().Matches(text).Select(match => (match.Groups["path"].Value, match.Groups["code"].Value));
        var files = Directory.GetFiles(RepositoryContent.Sample, "*", SearchOption.AllDirectories)
            .Select(file => (Path.GetRelativePath(RepositoryContent.Sample, file).Replace('\\', '/'), File.ReadAllText(file).ReplaceLineEndings("\n")));

        // The document and the file system have orders of their own, so both lists are sorted
        // before they are compared.
        Assert.Equal(files.Order(), shown.Order());
    }

    [Fact]
    public void The_function_checks_its_request_and_grants_the_new_item_once()
    {
        using var game = PlayedGame.AtHome();
        Problems.AssertNone(Assets.CheckAll());
        // The empty name is refused before the greeting is claimed; otherwise the next call, with
        // a proper name, would fail.
        Assert.Throws<RequestErrorException>(() => game.Host.Run(GreetingService.Instance.Greet("")));
        Assert.Equal("Hello, Bo. Have a postcard.", game.Host.Run(GreetingService.Instance.Greet("Bo")));
        Assert.Throws<RequestErrorException>(() => game.Host.Run(GreetingService.Instance.Greet("Bo")));

        // The item was granted on the server, so the client has to fetch its inventory before
        // counting. One postcard shows that the refused third call added none.
        game.Host.Run(PlayerController.Instance.RefreshLocalPlayerInventory());
        Assert.Equal(1, PlayerController.Instance.GetItemQuantityInInventory(Assets.Get<Item>("items/Postcard")));
    }

    /// <summary>
    /// The line with the path is optional, so a block without one still matches, with an empty
    /// path, and makes the comparison fail instead of being passed over.
    /// </summary>
    [GeneratedRegex(@"(?:`(?<path>[^`\n]+)`\n)?```\w+\n(?<code>.*?)```", RegexOptions.Singleline)]
    private static partial Regex Listing();
}
