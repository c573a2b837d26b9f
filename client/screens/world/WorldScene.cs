namespace Trailvex.Client;

/// <summary>The game itself: five layers of panels, one for each stack, the critical one above all others.</summary>
public static class WorldScene
{
    [Scene("World")]
    public static Element Layout()
    {
        var world = Ui.Layer().With(out UIEventManager events).Fill();
        foreach (var stack in new[] { "Main", "Tutorial", "Loading", "Toast", "Critical" })
            Layer(stack, events).Transform.SetParent(world.Transform, keepWorldPlacement: false);
        world.Object.Tag = BootstrapperController.WorldCanvasTag;
        return world;
    }

    private static Element Layer(string stack, UIEventManager events) => Ui.Layer().Name(stack).Fill().With<Element, PanelStackControllerBehaviour>(layer =>
    {
        layer.referenceMode = AssetReferenceMode.Address;
        layer.panelStackSystemReference = new($"panels/{stack}Stack");
        layer.eventManager = events;
    });
}
