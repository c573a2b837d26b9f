/*
 * Stores a progress value and copies it to the ring's fill amount. The setter raises
 * OnProgressValueUpdated only on a change, and Show listens to it from Awake until OnDestroy.
 * OnEnable draws the stored value directly, which covers values set before Awake had subscribed
 * Show.
 */
namespace Trailvex.Client.UI;

/// <summary>A ring that shows progress from 0 to 1.</summary>
public class CircleProgressMeter : Component
{
    internal Image? progressFillBar;

    private float progressValue;

    public Action<float>? OnProgressValueUpdated;

    public float ProgressValue
    {
        get => progressValue;
        set
        {
            if (progressValue == value)
                return;
            progressValue = value;
            NotifyProgressValueUpdated();
        }
    }

    public void NotifyProgressValueUpdated() => OnProgressValueUpdated?.Invoke(progressValue);

    protected override void Awake() => OnProgressValueUpdated += Show;
    protected override void OnEnable() => Show(progressValue);

    protected override void OnDestroy()
    {
        OnProgressValueUpdated -= Show;
        progressFillBar = null;
    }

    private void Show(float value)
    {
        if (progressFillBar.Exists())
            progressFillBar.FillAmount = value;
    }
}
