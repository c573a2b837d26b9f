namespace Trailvex.Engine;

/// <summary>The objects that were loaded together and go together.</summary>
internal sealed class Scene(string name, bool live)
{
    public string Name { get; } = name;
    public List<SceneObject> Roots { get; } = [];

    /// <summary>While it is not, all its objects are dormant: none of their callbacks run.</summary>
    public bool IsLive { get; private set; } = live;

    public bool IsLeaving { get; set; }

    public void WakeUp()
    {
        IsLive = true;
        foreach (var root in Roots.ToArray())
            root.RefreshActive();
    }
}
