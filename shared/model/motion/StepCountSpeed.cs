namespace OskelShared.Package.Model.Motion;

/// <summary>The distance and speed between two step readings, which must differ in time.</summary>
public readonly struct StepCountSpeed(StepCount first, StepCount second, DistanceValue strideLength)
{
    public readonly StepCount FirstCount = first;
    public readonly StepCount SecondCount = second;
    public readonly DistanceValue Distance = StepCount.CalculateDistance(first, second, strideLength);
    public readonly TimeSpan Duration = StepCount.AbsoluteTimeBetween(first, second);

    public PaceValue Speed => new(Distance.Kilometers / Duration.TotalHours);
}
