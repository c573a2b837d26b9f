namespace Trailvex.Engine;

/// <summary>A group of objects that are loaded and unloaded together.</summary>
internal sealed class Scene(string name, bool live)
{
    public string Name { get; } = name;
    public List<SceneObject> Roots { get; } = [];

    /// <summary>While false, no callbacks of the scene's objects run.</summary>
    public bool IsLive { get; private set; } = live;

    public bool IsLeaving { get; set; }

    public void WakeUp()
    {
        IsLive = true;
        foreach (var root in Roots.ToArray())
            root.RefreshActive();
    }
}
