/*
 * Holds a typed value under a fixed name and tells listeners when it changes. The console works on
 * it as text through IConsoleVariable, and TrySet assigns through Value, so both ways raise
 * Changed.
 */
using System.Globalization;

namespace Trailvex.Engine;

/// <summary>A value that a developer can change in the console.</summary>
public class ConsoleVariable<T> : IConsoleVariable
{
    private T value;

    internal ConsoleVariable(string name, T value) => (Name, this.value) = (name, value);

    public string Name { get; }

    public T Value
    {
        get => value;
        set
        {
            // Assigning an equal value raises no event. Otherwise the field is set first, so
            // listeners already read the new value.
            if (EqualityComparer<T>.Default.Equals(this.value, value))
                return;
            this.value = value;
            Changed?.Invoke(value);
        }
    }

    public event Action<T>? Changed;

    string IConsoleVariable.Text => Convert.ToString(value, CultureInfo.InvariantCulture) ?? "";

    bool IConsoleVariable.TrySet(string text)
    {
        try
        {
            // For an int, "12" is taken, while "abc" returns false and leaves the value alone.
            Value = (T)Convert.ChangeType(text, typeof(T), CultureInfo.InvariantCulture);
            return true;
        }
        catch (Exception error) when (error is FormatException or OverflowException or InvalidCastException)
        {
            return false;
        }
    }
}
