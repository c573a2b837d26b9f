namespace Trailvex.Client;

/// <summary>The game itself: five layers of panels, one for each stack, the critical one above all others.</summary>
public static class WorldScene
{
    [Scene("World")]
    public static Element Layout()
    {
        var helper = PVCHelper.Instance;
        var input = Ui.Layer().Name("Input").With(out EventSystem _).With(out UIEventManager events);
        var world = Ui.Layer(
            input,
            Layer("Main", helper.MainStack, events),
            Layer("Tutorial", helper.TutorialStack, events),
            Layer("Loading", helper.LoadingStack, events),
            Layer("Toast", helper.ToastStack, events),
            Layer("Critical", helper.CriticalStack, events)
        ).Fill().With(out Canvas _);
        world.Object.Tag = BootstrapperController.WorldCanvasTag;
        return world;
    }

    private static Element Layer(string name, PanelStackSystemAssetReferenece stack, UIEventManager events) =>
        Ui.Layer().Name(name).Fill().With<Element, PanelStackControllerBehaviour>(layer =>
        {
            layer.referenceMode = AssetReferenceMode.Address;
            layer.panelStackSystemReference = new(stack.AssetId);
            layer.eventManager = events;
        });
}
