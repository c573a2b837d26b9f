namespace Trailvex.Engine;

public abstract class Component : EngineObject
{
    public SceneObject SceneObject => throw new NotImplementedException();
    public RectTransform Transform => throw new NotImplementedException();
    public bool Enabled { get; set; } = true;
    public bool IsActiveAndEnabled => throw new NotImplementedException();
    public CancellationToken DestroyToken => throw new NotImplementedException();
    public T? GetComponent<T>() => throw new NotImplementedException();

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
