namespace Trailvex.Client.Utility;

/// <summary>
/// Shows an object while a condition holds. A component that deactivates its own object gets no more context updates: something else has to activate
/// it again.
/// </summary>
public abstract class VantleActiveConditionBehaviour<T> : VantleBehaviour<T> where T : class
{
    private const int NoDecision = -1;

    /// <summary>Defaults to this object.</summary>
    public SceneObject? Target;

    public ICondition? ActiveCondition = new AlwaysTrueCondition();

    public bool ActiveByDefault { get; private set; }

    /// <summary>Null when the condition can't be tested in this kind of context.</summary>
    protected ICondition<T>? VantleCondition => ActiveCondition as ICondition<T>;

    public override void OnContextUpdate(T? context)
    {
        if (!Target.Exists())
            return;
        if (context != null && VantleCondition is { } condition)
            OnContextUpdateAsync(context, condition).Forget();
        else
            Target.SetActive(ActiveByDefault);
    }

    protected override void Awake()
    {
        base.Awake();
        Target ??= SceneObject;
    }

    protected override void CaptureDefaults() => ActiveByDefault = !Target.Exists() || Target.ActiveSelf;

    private async FrameTask OnContextUpdateAsync(T context, ICondition<T> condition)
    {
        var holds = await condition.TestAsync(context, NoDecision);
        if (this.Exists() && Target.Exists())
            Target.SetActive(holds);
    }
}
