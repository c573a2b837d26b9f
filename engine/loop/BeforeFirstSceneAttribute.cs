namespace Trailvex.Engine;

/// <summary>Marks a static void method that runs once before the first scene, lowest order first.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class BeforeFirstSceneAttribute(int order) : Attribute
{
    public int Order { get; } = order;
}
