using System.Diagnostics.CodeAnalysis;

namespace OskelShared.Package.Rules;

/// <summary>The time left in the run, live event or map; negative once it is over.</summary>
[VantleDropdownPath("Date & Time", "Current Time Remaining")]
public sealed class CurrentTimeRemaining : ComputedValue,
    INumberInBattle, INumberIn<IEternalGameEventContext>, INumberIn<IMapBarricadeNodeContext>, INumberIn<IMapStrongholdNodeContext>
{
    private static readonly Func<TimeSpan> noTime = () => TimeSpan.Zero;
    private static readonly ScopedHolder<Func<TimeSpan>> getTimeRemaining = new(noTime);

    /// <summary>Returns the time left in the run. The run's driver sets it, and sets null when the run is over.</summary>
    [AllowNull]
    public static Func<TimeSpan> GetTimeRemaining
    {
        get => getTimeRemaining.Value;
        set => getTimeRemaining.Value = value ?? noTime;
    }

    public override string DescribeValue => "TimeRemaining()";

    protected internal override IValue Provide<C>(C context) => context switch
    {
        IEternalGameEventContext gameEvent => new TimeSpanValue(gameEvent.EndTimeUtc - Time.UtcNow),
        IMapElementContext { MapContext: { } map } => new TimeSpanValue(map.EndTime - Time.UtcNow),
        IMapElementContext => NullValue.Instance,
        _ => new TimeSpanValue(GetTimeRemaining()),
    };
}
