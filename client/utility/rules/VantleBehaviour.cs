namespace Trailvex.Client.Utility;

/// <summary>
/// Shows on its object what the rules engine computes about a context, anew each time the context is announced. Without
/// a context, or without a result, the object shows what it showed when the component was switched on.
/// </summary>
public abstract class VantleBehaviour<T> : Component where T : class
{
    /// <summary>Announces the context. When the layout names none: the nearest one above.</summary>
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
