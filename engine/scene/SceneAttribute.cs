namespace Trailvex.Engine;

/// <summary>Marks the static method that builds a scene and returns its root element.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class SceneAttribute(string name) : Attribute
{
    public string Name { get; } = name;
}
