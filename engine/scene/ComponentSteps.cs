/*
 * Finds by reflection which callbacks a component type overrides, and keeps the answer per type,
 * so the search isn't repeated for each instance. Component reads the flags before it makes a call
 * or joins the update rounds.
 */
using System.Collections.Concurrent;
using System.Reflection;

namespace Trailvex.Engine;

/// <summary>Which per-frame callbacks a component type overrides; the others are never called.</summary>
internal sealed class ComponentSteps
{
    private static readonly ConcurrentDictionary<Type, ComponentSteps> known = new();

    private ComponentSteps(Type type)
    {
        Start = Overrides(type, "Start");
        Update = Overrides(type, "Update");
        LateUpdate = Overrides(type, "LateUpdate");
        RectSizeChanged = Overrides(type, "OnRectSizeChanged");
    }

    public bool Start { get; }
    public bool Update { get; }
    public bool LateUpdate { get; }
    public bool RectSizeChanged { get; }

    public static ComponentSteps Of(Type type) => known.GetOrAdd(type, static type => new(type));

    private static bool Overrides(Type type, string step)
    {
        // Climbs from the type to just below Component, whose own empty methods must not count. An
        // Update inherited from an intermediate class is found at that class.
        for (var t = type; t != typeof(Component); t = t.BaseType!)
            if (t.GetMethod(step, BindingFlags.Instance | BindingFlags.NonPublic | BindingFlags.Public | BindingFlags.DeclaredOnly, []) is { IsVirtual: true })
                return true;
        return false;
    }
}
