namespace Trailvex.Engine;

/// <summary>Single views on the screen.</summary>
public sealed partial class TestHost
{
    private SceneObject? shown;

    /// <summary>One view alone on the screen, in place of the one shown before. Its first frame is still to come.</summary>
    public T Show<T>() where T : Component, ILayout<T>, new()
    {
        using var main = loop.Enter();
        shown?.DestroyNow();
        if (EventSystem.Current == null)
            new SceneObject(nameof(EventSystem)).AddComponent<EventSystem>();
        var view = loop.World.Build(Ui.Make<T>);
        shown = view.Object;
        shown.Release(null);
        return view.Component;
    }
}
