/*
 * Keeps listeners in an array that is replaced, not changed in place, so a running invocation goes
 * on over the array it began with. Bound entries outlast both Remove and Clear, while added ones
 * can be taken off. A listener that throws is logged against the owner and the next ones still
 * run.
 */
namespace Trailvex.Engine;

/// <summary>Listeners in order of adding. Changes made during an invocation take effect at the next one.</summary>
internal sealed class ListenerList<TAction>(EngineObject? owner) where TAction : Delegate
{
    private readonly record struct Entry(TAction Action, bool Bound);

    private Entry[] entries = [];

    public void Bind(TAction action) => Append(new(action, true));
    public void Add(TAction action) => Append(new(action, false));

    public void Remove(TAction action)
    {
        // Searches from the end, so when a listener was added twice, its later entry goes first.
        var index = Array.FindLastIndex(entries, entry => !entry.Bound && entry.Action.Equals(action));
        if (index >= 0)
            entries = [.. entries[..index], .. entries[(index + 1)..]];
    }

    public void Clear() => entries = Array.FindAll(entries, entry => entry.Bound);

    public void Invoke<T>(Action<TAction, T> call, T value)
    {
        foreach (var entry in entries)
        {
            try
            { call(entry.Action, value); }
            catch (Exception error) { EngineLog.Exception(error, owner); }
        }
    }

    private void Append(Entry entry)
    {
        ArgumentNullException.ThrowIfNull(entry.Action, "action");
        entries = [.. entries, entry];
    }
}
