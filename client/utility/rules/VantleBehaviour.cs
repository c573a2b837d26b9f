namespace Trailvex.Client.Utility;

/// <summary>
/// Base of the components that show a value computed from a rules-engine context, evaluated at each context update. Without a context or a result, the object
/// reverts to its state when the component was enabled.
/// </summary>
public abstract class VantleBehaviour<T> : Component where T : class
{
    /// <summary>Defaults to the nearest one among the parents.</summary>
    public ContextRoot<T>? ContextRoot;

    /// <summary>Evaluations run concurrently: the last one to finish is shown.</summary>
    public abstract void OnContextUpdate(T? context);

    protected abstract void CaptureDefaults();

    protected override void Awake() => ContextRoot ??= SceneObject.GetComponentInParent<ContextRoot<T>>();

    protected override void OnEnable()
    {
        CaptureDefaults();
        if (ContextRoot.Exists())
            ContextRoot.OnContextUpdated += OnContextUpdate;
    }

    protected override void OnDisable()
    {
        if (ContextRoot.Exists())
            ContextRoot.OnContextUpdated -= OnContextUpdate;
    }
}
