namespace Trailvex.Engine;

/// <summary>Single views on the screen.</summary>
public sealed partial class TestHost
{
    private SceneObject? shown;

    /// <summary>Shows one view alone, replacing the previous one. No frame has run for it yet on return.</summary>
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
