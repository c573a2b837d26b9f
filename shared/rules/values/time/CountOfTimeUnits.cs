namespace OskelShared.Package.Rules;

/// <summary>How many whole units of time a duration has, or lie between 1970 and a date.</summary>
public abstract class CountOfTimeUnits(IValue? currentTime) : ComputedValue, INumberEverywhere
{
    [DynamicContext, NumericValue] public IValue? CurrentTime = currentTime;

    protected abstract int SecondsOfUnit { get; }

    /// <summary>Whether it counts from the current time.</summary>
    protected bool CountsFromNow => CurrentTime is null or CurrentUtcDateTime;

    protected internal sealed override IValue Provide<C>(C context) => Count(CurrentTime.ProvideIn(context));

    protected internal sealed override async ValueTask<IValue?> ProvideAsync<C>(C context) => Count(await CurrentTime.ProvideInAsync(context));

    private IntValue Count(IValue? time) => new((int)(((INumericValue)time!).AsLong() / SecondsOfUnit));
}
