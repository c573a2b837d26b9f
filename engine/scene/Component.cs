namespace Trailvex.Engine;

/// <summary>One behaviour of a scene object. The engine calls the lifecycle methods that it overrides.</summary>
public abstract partial class Component : EngineObject
{
    private SceneObject? sceneObject;
    private CancellationTokenSource? destroySource;

    public SceneObject SceneObject => sceneObject
        ?? throw new InvalidOperationException($"This {GetType().Name} is on no object yet: use {nameof(Awake)} instead of the constructor.");

    public RectTransform Transform => SceneObject.Transform;

    /// <summary>The name of the scene object.</summary>
    public sealed override string Name
    {
        get => SceneObject.Name;
        set => SceneObject.Name = value;
    }

    public bool Enabled
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            if (sceneObject == null)
                return;
            World.RequireMainThread();
            Refresh();
        }
    } = true;

    public bool IsActiveAndEnabled => Enabled && !IsDestroyed && sceneObject is { ActiveInHierarchy: true };

    /// <summary>Cancelled when the component is destroyed.</summary>
    public CancellationToken DestroyToken
    {
        get
        {
            if (IsDestroyed && destroySource == null)
                return new(canceled: true);
            return (destroySource ??= new()).Token;
        }
    }

    public T? GetComponent<T>() => SceneObject.GetComponent<T>();

    /// <summary>Called once, when the object first becomes active. Fields set by the layout are assigned by then.</summary>
    protected virtual void Awake() { }

    protected virtual void OnEnable() { }

    /// <summary>Called once, before the first <see cref="Update"/>.</summary>
    protected virtual void Start() { }

    protected virtual void Update() { }
    protected virtual void LateUpdate() { }
    protected virtual void OnDisable() { }

    /// <summary>Called only if <see cref="Awake"/> has run.</summary>
    protected virtual void OnDestroy() { }

    protected virtual void OnRectSizeChanged() { }
    protected virtual void OnApplicationFocus(bool focused) { }
    protected virtual void OnApplicationQuit() { }
}
