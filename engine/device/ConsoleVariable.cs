namespace Trailvex.Engine;

/// <summary>A value that a developer can change in the console.</summary>
public class ConsoleVariable<T>(T value)
{
    private T value = value;

    public T Value
    {
        get => value;
        set
        {
            if (EqualityComparer<T>.Default.Equals(this.value, value)) return;
            this.value = value;
            Changed?.Invoke(value);
        }
    }

    public event Action<T>? Changed;
}
