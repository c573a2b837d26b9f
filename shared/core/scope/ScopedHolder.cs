namespace OskelShared.Package.Core;

/// <summary>
/// A value behind a static member or a shared content object: one for the process, and one for each
/// <see cref="SharedScope"/>, which starts with the initial value and never sees the process's own.
/// </summary>
public sealed class ScopedHolder<T>
{
    private readonly T initial;
    private T processValue;

    public ScopedHolder(T initial) => (this.initial, processValue) = (initial, initial);

    public T Value
    {
        get
        {
            if (SharedScope.Current is not { } scope)
                return processValue;
            return scope.TryGet(this, out var value) ? (T)value! : initial;
        }
        set
        {
            if (SharedScope.Current is { } scope)
                scope.Set(this, value);
            else
                processValue = value;
        }
    }
}
