using System.Numerics;
using Trailvex.Client.Datastore;

namespace Trailvex.Client.Tests;

/// <summary>An empty canvas with an event system, for testing single widgets.</summary>
internal sealed class WidgetStage : IDisposable
{
    private readonly EngineLogTail log;

    public WidgetStage()
    {
        DataStore.Clear();
        var events = new SceneObject("EventSystem").AddComponent<EventSystem>();
        Canvas = New("Canvas");
        Canvas.AddComponent<Canvas>();
        (Canvas.Transform.AnchorMin, Canvas.Transform.AnchorMax, Canvas.Transform.SizeDelta) = (Vector2.Zero, Vector2.One, Vector2.Zero);
        log = new();
        Events = events;
    }

    public TestHost Host { get; } = new();
    public EventSystem Events { get; }
    public SceneObject Canvas { get; }
    public List<string> Errors => log.Errors;

    public void Dispose()
    {
        log.Dispose();
        Host.Dispose();
    }

    /// <summary>An object of this size in the middle of its parent.</summary>
    public static SceneObject New(string name, SceneObject? parent = null, float width = 100, float height = 100)
    {
        var o = new SceneObject(name, parent?.Transform);
        o.Transform.SizeDelta = new(width, height);
        return o;
    }

    /// <summary>Adds a component and configures it before its Awake runs.</summary>
    public T Add<T>(Action<T>? set = null, string? name = null, SceneObject? parent = null, float width = 100, float height = 100) where T : Component, new()
    {
        var o = New(name ?? typeof(T).Name, parent ?? Canvas, width, height);
        o.SetActive(false);
        var component = o.AddComponent<T>();
        set?.Invoke(component);
        o.SetActive(true);
        return component;
    }
}
