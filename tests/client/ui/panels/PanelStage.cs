using Trailvex.Client.UI;

namespace Trailvex.Client.Tests;

/// <summary>A canvas with an input lock, to which tests add stacks and panels.</summary>
internal sealed class PanelStage : IDisposable
{
    private readonly SceneObject canvas;
    private readonly EngineLogTail log;

    /// <param name="host">The host of a game that is already running; null creates one.</param>
    public PanelStage(TestHost? host = null)
    {
        Host = host ?? new();
        canvas = new("Canvas");
        canvas.AddComponent<Canvas>();
        canvas.Transform.AnchorMax = new(1, 1);
        (canvas.Transform.AnchorMin, canvas.Transform.SizeDelta) = (default, default);
        var events = new SceneObject("EventSystem");
        EventSystem = events.AddComponent<EventSystem>();
        Lock = events.AddComponent<UIEventManager>();
        log = new();
    }

    public TestHost Host { get; }
    public EventSystem EventSystem { get; }
    public UIEventManager Lock { get; }

    /// <summary>The errors and exceptions logged so far.</summary>
    public List<string> Errors => log.Errors;

    public void Dispose()
    {
        log.Dispose();
        ScriptedView.Forget();
        Host.Dispose();
    }

    /// <summary>Creates a stack with a layer above the existing ones.</summary>
    public PanelStackSystem AddStack(string name = "Main", Action<PanelStackSystem>? set = null) => AddStack<PanelStackSystem>(name, set);

    public T AddStack<T>(string name, Action<T>? set = null) where T : PanelStackSystem, new()
    {
        var stack = new T { Name = name };
        set?.Invoke(stack);
        AddLayer(stack);
        return stack;
    }

    /// <summary>Adds a layer for the stack's views, above the existing ones.</summary>
    public void AddLayer(PanelStackSystem stack)
    {
        var layer = Dormant<PanelStackControllerBehaviour>(stack.Name);
        (layer.panelStackSystem, layer.eventManager) = (stack, Lock);
        layer.SceneObject.SetActive(true);
        Host.Step(0);
    }

    /// <summary>Creates a panel type and its initialised controller.</summary>
    public ScriptedPanel AddPanel(string name, Action<PanelType>? set = null) => AddPanel<ScriptedView>(name, set);

    public ScriptedPanel AddPanel<V>(string name, Action<PanelType>? set = null) where V : PanelViewBase, new()
    {
        var type = new PanelType { Name = name, viewTemplate = NewTemplate<V>(name) };
        set?.Invoke(type);
        return AddController<ScriptedPanel, PanelViewBase>(type);
    }

    public static V NewTemplate<V>(string name) where V : PanelViewBase, new() =>
        Ui.Template<V>(_ => Ui.Layer(Ui.Shape(Look.Sheet).Fill()).Fill().Name(name));

    public C AddController<C, V>(PanelType type) where C : PanelViewControllerBehaviourBase<V>, new() where V : PanelViewBase
    {
        var panel = Dormant<C>("PVC - " + type.Name);
        panel.panelType = type;
        panel.SceneObject.SetActive(true);
        return panel;
    }

    /// <summary>Adds a tab area for this swap system.</summary>
    public PanelSwapControllerBehaviour AddTabs(PanelSwapSystem tabs)
    {
        var area = Dormant<PanelSwapControllerBehaviour>("Tabs");
        (area.panelSwapSystem, area.eventManager) = (tabs, Lock);
        area.SceneObject.SetActive(true);
        return area;
    }

    /// <summary>The names of the visible panels, bottom first.</summary>
    public string Sight() => string.Join(" ", canvas.GetComponentsInChildren<PanelViewBase>().Select(view => view.TemplateName()));

    /// <summary>Runs frames until the task completes. After 100 frames it also waits in real time, for file loads.</summary>
    public void Run(Task work)
    {
        for (var frames = 0; !work.IsCompleted && frames < 100; frames++)
            Host.Step(0.1f);
        Host.Run(work.AsFrameTask());
    }

    private T Dormant<T>(string name) where T : Component, new()
    {
        var o = new SceneObject(name, canvas.Transform);
        o.SetActive(false);
        return o.AddComponent<T>();
    }
}
