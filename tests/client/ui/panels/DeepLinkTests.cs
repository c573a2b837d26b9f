/*
 * Follows a deep link from its id to the screen it opens: ProcessLink turns the id into a detail
 * and GoToView takes the player to that detail's panel. The constructor writes a small content
 * folder with a stack, a provider, two panel types and their links, makes it the global asset
 * store and loads the game data from it. Tests then register screens that record the link
 * callbacks. Because Assets.Store is static, Dispose must put the earlier store back.
 */
using Trailvex.Client.Host;
using Trailvex.Client.UI;

namespace Trailvex.Client.Tests;

public sealed class DeepLinkTests : IDisposable
{
    /// <summary>
    /// Field initializers run before the constructor body, so this holds the store that was current
    /// before the test replaced it.
    /// </summary>
    private readonly AssetStore before = Assets.Store;
    private readonly ContentFolder content = new();
    private readonly TestGame game;
    private readonly PanelStage stage;

    public DeepLinkTests()
    {
        content.Add("Stack.json", """{ "$type": "PanelStackSystem" }""").Add("Provider.json", """{ "$type": "PanelViewControllerProvider" }""");
        // Gives each name a panel type and a link that refers to it, for example Store.json and
        // links/Store.json. In the $$ string only double braces insert a value, so the single ones
        // stay JSON.
        foreach (var name in new[] { "Store", "Events" })
        {
            content.Add($"{name}.json", """{ "$type": "PanelType" }""").Add($"links/{name}.json",
                $$"""
                { "$type": "DeepLink", "$labels": ["game-data"], "id": "{{name}}",
                  "panelRef": "{{name}}", "stackRef": "Stack", "providerRef": "Provider" }
                """);
        }
        // Leaves out stackRef and providerRef, so this link is found by its id but has no stack to
        // open its panel on.
        content.Add("links/Nowhere.json", """{ "$type": "DeepLink", "$labels": ["game-data"], "id": "Nowhere", "panelRef": "Store" }""");
        // Must come before the game data is loaded and before "Stack" is fetched below, as both
        // read from the current store.
        Assets.Store = content.Store;
        var data = new GameDataController();
        game = new(data);
        stage = new(game.Host);
        stage.Run(data.LoadGameDataOperation.RunningTask!);
        stage.AddLayer(Assets.Get<PanelStackSystem>("Stack"));
    }

    public void Dispose()
    {
        // The stage and the game go first, while their content is still the current store; the
        // folder goes last, when Assets no longer points to it.
        stage.Dispose();
        game.Dispose();
        Assets.Store = before;
        content.Dispose();
    }

    [Fact]
    public void Each_link_leads_to_its_own_screen()
    {
        var (store, events) = (AddScreen("Store"), AddScreen("Events"));
        var message = new PushMessage("Sale", null, new Dictionary<string, string>(), true);
        // Both links are processed before either is followed, so a detail kept in shared state
        // would show up as the wrong screen.
        var toStore = Run(DeepLinkController.ProcessLink("Store", message))!;
        var toEvents = Run(DeepLinkController.ProcessLink("Events", message))!;

        stage.Run(DeepLinkController.GoToView(toStore).AsTask());
        Assert.Equal("Store", stage.Sight());
        stage.Run(DeepLinkController.GoToView(toEvents).AsTask());
        Assert.Equal("Events", stage.Sight());
        Assert.Equal([("received", toStore), ("clicked", toStore)], store.Heard);
        Assert.Equal([("received", toEvents), ("clicked", toEvents)], events.Heard);
    }

    [Theory]
    [InlineData("Unknown", "No Deep Link with game data ID: Unknown")]
    [InlineData("Nowhere", "Deep Link's Stack asset reference is null")]
    public void A_link_that_leads_nowhere_is_told_and_changes_nothing(string id, string error)
    {
        // The result may be null, and GoToView gets it all the same. The error is looked for only
        // after both steps, so it does not matter which of them reports it.
        var detail = Run(DeepLinkController.ProcessLink(id, null));
        stage.Run(DeepLinkController.GoToView(detail).AsTask());
        Assert.Contains(stage.Errors, text => text.Contains(error));
        Assert.Equal("", stage.Sight());
    }

    private Screen AddScreen(string name)
    {
        var type = Assets.Get<PanelType>(name);
        // The type comes from the same store that the links refer to, so the template and the
        // controller added here are what a link finds.
        type.viewTemplate = PanelStage.NewTemplate<PanelView>(name);
        var screen = stage.AddController<Screen, PanelView>(type);
        Assets.Get<PanelViewControllerProvider>("Provider").Add(screen);
        return screen;
    }

    private T Run<T>(FrameTask<T> work)
    {
        // Steps frames until the work has ended, so that GetResult reads a finished result and
        // does not wait for frames that nobody advances.
        stage.Run(work.AsTask());
        return work.GetAwaiter().GetResult();
    }

    private sealed class Screen : PanelViewControllerBehaviour<PanelView>
    {
        public List<(string, DeepLinkDetail)> Heard { get; } = [];

        public override FrameTask OnDeepLinkReceived(DeepLinkDetail linkDetail)
        {
            Heard.Add(("received", linkDetail));
            return FrameTask.CompletedTask;
        }

        public override FrameTask OnDeepLinkClicked(DeepLinkDetail linkDetail)
        {
            Heard.Add(("clicked", linkDetail));
            return FrameTask.CompletedTask;
        }
    }
}
