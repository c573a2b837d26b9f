namespace Trailvex.Engine;

/// <summary>One job of a scene object. The engine calls the overridden steps.</summary>
public abstract class Component : EngineObject
{
    public SceneObject SceneObject => throw new NotImplementedException();
    public RectTransform Transform => throw new NotImplementedException();
    public bool Enabled { get; set; } = true;
    public bool IsActiveAndEnabled => throw new NotImplementedException();
    public CancellationToken DestroyToken => throw new NotImplementedException();
    public T? GetComponent<T>() => throw new NotImplementedException();

    /// <summary>Runs work that ends when it is stopped, or when the object is deactivated or destroyed.</summary>
    public Routine StartRoutine(Func<CancellationToken, FrameTask> body) => throw new NotImplementedException();

    public void StopRoutine(Routine? routine) => throw new NotImplementedException();
    public void StopAllRoutines() => throw new NotImplementedException();

    protected virtual void Awake() { }
    protected virtual void OnEnable() { }
    protected virtual void Start() { }
    protected virtual void Update() { }
    protected virtual void LateUpdate() { }
    protected virtual void OnDisable() { }
    protected virtual void OnDestroy() { }
    protected virtual void OnRectSizeChanged() { }
    protected virtual void OnApplicationFocus(bool focused) { }
    protected virtual void OnApplicationQuit() { }
}
