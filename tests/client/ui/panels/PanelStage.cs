using Trailvex.Client.UI;

namespace Trailvex.Client.Tests;

/// <summary>A screen with an input lock, on which tests put stacks and panels.</summary>
internal sealed class PanelStage : IDisposable
{
    private readonly SceneObject canvas;
    private readonly EngineLogTail log;

    /// <param name="host">When a game runs already.</param>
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

    /// <summary>What the log says of errors and exceptions.</summary>
    public List<string> Errors => log.Errors;

    public void Dispose()
    {
        log.Dispose();
        ScriptedView.Forget();
        Host.Dispose();
    }

    /// <summary>A stack with its layer above those made before.</summary>
    public PanelStackSystem AddStack(string name = "Main", Action<PanelStackSystem>? set = null) => AddStack<PanelStackSystem>(name, set);

    public T AddStack<T>(string name, Action<T>? set = null) where T : PanelStackSystem, new()
    {
        var stack = new T { Name = name };
        set?.Invoke(stack);
        AddLayer(stack);
        return stack;
    }

    /// <summary>The place where a stack's panels are seen, above those made before.</summary>
    public void AddLayer(PanelStackSystem stack)
    {
        var layer = Dormant<PanelStackControllerBehaviour>(stack.Name);
        (layer.panelStackSystem, layer.eventManager) = (stack, Lock);
        layer.SceneObject.SetActive(true);
        Host.Step(0);
    }

    /// <summary>A panel whose controller is ready.</summary>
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

    /// <summary>A place for these tabs.</summary>
    public PanelSwapControllerBehaviour AddTabs(PanelSwapSystem tabs)
    {
        var area = Dormant<PanelSwapControllerBehaviour>("Tabs");
        (area.panelSwapSystem, area.eventManager) = (tabs, Lock);
        area.SceneObject.SetActive(true);
        return area;
    }

    /// <summary>The panels that can be seen, the lowest first.</summary>
    public string Sight() => string.Join(" ", canvas.GetComponentsInChildren<PanelViewBase>().Select(view => view.Name.Replace("(Clone)", "")));

    /// <summary>Runs frames until the work has ended. Only work that takes longer than panels do gets real time too, for files.</summary>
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
