using Trailvex.Client.Host;
using Trailvex.Client.Run;
using Trailvex.Client.UI;

namespace Trailvex.Client.Screens;

/// <summary>The main scene: one layer for each of the five panel stacks, with the critical stack on top.</summary>
public static class WorldScene
{
    [Scene("World")]
    public static Element Layout()
    {
        // The input lock switches off the event system on its own object.
        var input = Ui.Layer().Name("Input").With(out EventSystem _).With(out UIEventManager events);
        var speedLog = Ui.Layer().With(out SpeedLogReceiver _);
        // The run's graphs look these up by name and play their sounds on them.
        var soundObjects = Ui.Layer(Ui.Layer().Name("MusicRoom"), Ui.Layer().Name("Skills"));
        var world = Ui.Layer(
            input,
            speedLog,
            soundObjects,
            Layer(StackName.Main, events),
            Layer(StackName.Tutorial, events),
            Layer(StackName.Loading, events),
            Layer(StackName.Toast, events),
            Layer(StackName.Critical, events)
        ).Fill().With(out Canvas _);
        world.Object.Tag = BootstrapperController.WorldCanvasTag;
        return world;
    }

    /// <summary>A stack's layer. It registers in Awake, because the home screen is pushed while the scene is still starting.</summary>
    internal static Element Layer(
        StackName stack,
        UIEventManager events) => Ui.Layer().Name($"{stack}").Fill().With<Element, PanelStackControllerBehaviour>(layer =>
    {
        layer.regsiterOnEvent = RegisterEvent.Awake;
        layer.panelStackSystem = Assets.Get<PanelStackSystem>(stack.StackId);
        layer.eventManager = events;
    });
}
