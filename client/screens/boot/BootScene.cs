using Trailvex.Engine;

namespace Trailvex.Client;

/// <summary>The first thing that a player sees.</summary>
public static class BootScene
{
    public static string Name => SceneName;

    private const string SceneName = "Bootstrapper";

    [Scene(SceneName)]
    public static Element Layout() => Ui.Layer(
        Ui.Image("art/scenes/dawn-ridge").Fill(),
        Ui.Text("<color=#FFF6E5>trail</color><color=#FFC42E>vex</color>", Look.Display.At(Align.Center) with { Size = 116 }).Size(540, 130).Place(Align.Top, 0, -112)
    ).Fill();
}
