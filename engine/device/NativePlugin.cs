namespace Trailvex.Engine;

/// <summary>Stands in for a native plugin of the phone. Its state belongs to the phone, not to the object that calls.</summary>
internal abstract class NativePlugin
{
    public static NativePlugin Find(string className)
    {
        World.RequireMainThread();
        return className switch
        {
            LocationPlugin.ClassName => new LocationPlugin(Device.Simulated),
            StepPlugin.ClassName => new StepPlugin(Device.Simulated.Steps),
            _ => throw new ArgumentException($"This phone has no plugin {className}.", nameof(className)),
        };
    }

    public abstract object? Call(string method, object?[] args);

    protected MissingMethodException Missing(string method) => new(GetType().Name, method);
}
