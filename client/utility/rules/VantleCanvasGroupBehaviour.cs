namespace Trailvex.Client.Utility;

/// <summary>Fades a group of elements by a value from 0 to 1.</summary>
public abstract class VantleCanvasGroupBehaviour<T> : VantleBehaviour<T> where T : class
{
    /// <summary>Defaults to the canvas group on this object.</summary>
    public CanvasGroup? CanvasGroup;

    public bool ControlsAlpha;
    public IValue? AlphaValue = new FloatValue(1);

    public float DefaultAlpha { get; private set; }

    /// <summary>Null when the value can't be provided in this kind of context.</summary>
    protected IValue<T>? VantleAlphaValue => AlphaValue as IValue<T>;

    public override void OnContextUpdate(T? context)
    {
        if (!CanvasGroup.Exists())
            return;
        if (ControlsAlpha && context != null && VantleAlphaValue is { } alpha)
            OnContextUpdateAsync(context, alpha).Forget();
        else
            CanvasGroup.Alpha = DefaultAlpha;
    }

    protected override void Awake()
    {
        base.Awake();
        CanvasGroup ??= GetComponent<CanvasGroup>();
    }

    protected override void CaptureDefaults() => DefaultAlpha = CanvasGroup.Exists() ? CanvasGroup.Alpha : 1;

    private async FrameTask OnContextUpdateAsync(T context, IValue<T> alpha)
    {
        var provided = await alpha.ProvideValueAsync(context);
        if (CanvasGroup.Exists())
            CanvasGroup.Alpha = (provided as INumericValue)?.AsFloat() ?? DefaultAlpha;
    }
}
