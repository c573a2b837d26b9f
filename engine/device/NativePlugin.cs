namespace Trailvex.Engine;

/// <summary>Simulates a native plugin of the phone. Its state is shared by all objects that call it.</summary>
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
