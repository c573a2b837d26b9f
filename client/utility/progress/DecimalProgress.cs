namespace Trailvex.Client.Utility;

/// <summary>Receives a task's progress reports and raises them as an event.</summary>
public class DecimalProgress : IProgress<float>, IProgress<double>
{
    /// <summary>Raised at every report, also of the same progress.</summary>
    public DistinctSubscriberActionEvent<DecimalProgress> OnProgressChanged;

    public ProgressValue Current
    {
        get;
        set
        {
            field = value;
            OnProgressChanged.Invoke(this);
        }
    }

    public virtual void Report(float value) => Current = ProgressValue.FromDecimal(value);
    public virtual void Report(double value) => Current = ProgressValue.FromDecimal(value);
    public void Report(ProgressValue value) => Current = value;
}
