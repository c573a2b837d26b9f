/*
 * Checks the game's real assets: the layers of the World scene, and the panel types with their
 * controllers and views. The constructor starts a game with the PVCHelper asset and puts a
 * PanelStage on the same host, which supplies test panels and runs tasks. The first test pushes
 * panels through the helper, while the other two go through the declared panels and the files in
 * the panels folder, so they also cover panels added later.
 */
using Trailvex.Client.Screens;
using Trailvex.Client.UI;

namespace Trailvex.Client.Tests;

public sealed class WorldSceneTests : IDisposable
{
    private readonly PVCHelper helper = Assets.Get<PVCHelper>("controllers/PVCHelper");
    private readonly TestGame game;
    private readonly PanelStage stage;

    public WorldSceneTests()
    {
        game = new(helper);
        stage = new(game.Host);
    }

    public void Dispose()
    {
        // Stacks and providers are emptied while the host can still run frames, as the helper is
        // an asset and not made by the test.
        stage.Run(helper.ClearAllStacksAndProvidersAsync());
        stage.Run(helper.Dispose().AsTask());
        stage.Dispose();
        game.Dispose();
    }

    [Fact]
    public void The_world_has_a_layer_for_each_stack_and_one_input_lock()
    {
        game.Host.Run(LoadWorld());
        // Keeps each panel in its transition for half a second, long enough to look at the input
        // lock during it.
        ScriptedView.Moving = (_, _) => FrameTask.Delay(500, token: CancellationToken.None);
        (string Name, Func<IPanelViewController, Task> Push)[] pushes =
        [
            ("Critical", helper.PushCritical),
            ("Toast", helper.PushToast),
            ("Loading", helper.PushLoading),
            ("Tutorial", helper.PushTutorial),
            ("Main", helper.PushMain),
        ];
        // The pushes come in a different order from the layers, so the order found below must come
        // from the scene.
        foreach (var (name, push) in pushes)
        {
            var panel = stage.AddPanel(name);
            var pushed = push(panel);
            // Stops in the middle of the push, where input is locked for each stack but Toast.
            game.Host.StepUntil(() => panel.State == PanelViewControllerState.Appearing);
            Assert.Equal(name == "Toast", UIEventManager.Current!.GetComponent<EventSystem>()!.Enabled);
            stage.Run(pushed);
        }

        var world = SceneObject.FindByTag("WorldCanvas")!;
        Assert.Equal(["Main", "Tutorial", "Loading", "Toast", "Critical"],
            world.GetComponentsInChildren<PanelViewBase>().Select(view => view.TemplateName()));

        static async FrameTask LoadWorld() => await Scenes.LoadAsync("World");
    }

    [Fact]
    public void Every_declared_panel_has_a_panel_type_and_a_view_that_its_controller_can_show() => Assert.All(PanelsAttribute.Declared(), panel =>
    {
        // The second type argument of the declaration is the view type that the controller
        // expects. A panel type without a template reference is checked just for being there.
        if (Assets.Get<PanelType>(panel.AssetId).viewTemplateRef is { } view)
            Assert.IsAssignableFrom(panel.Declaration.GetType().GenericTypeArguments[1], Assets.Get<Component>(view.AssetId));
    });

    [Fact]
    public void Every_panel_has_a_controller_and_a_view_of_its_own_name()
    {
        var controllers = SceneObject.Instantiate(Assets.Get<PanelControllers>("ui/PanelControllers"));
        game.Host.Run(
            FrameTask.WhenAll(controllers.SceneObject.GetComponentsInChildren<PanelViewControllerRegisterer>().Select(panel => panel.RegisterAsync())));
        // The load is not awaited; the 20 frames give it time to run.
        Scenes.LoadAsync(BootScene.Name);
        game.Host.Step(frames: 20);
        PanelViewControllerProvider[] providers = [.. Enum.GetValues<StackName>().Select(stack => Assets.Get<PanelViewControllerProvider>(stack.ProviderId))];
        foreach (var file in Directory.GetFiles(Path.Combine(Assets.Store.Folder, "panels")))
        {
            // The folder may hold other assets too, which are skipped.
            if (Assets.Get<Asset>($"panels/{Path.GetFileNameWithoutExtension(file)}") is not PanelType type)
                continue;
            // One provider that knows the panel type is enough, whichever stack it belongs to.
            Assert.True(providers.Any(provider => provider.Get(type) != null), $"{type.Name} has no controller.");
            if (type is { viewTemplateRef: { } view })
                Assert.Equal(type.Name, Path.GetFileName(view.AssetId)); // the back key handler matches views by name
        }
    }
}
