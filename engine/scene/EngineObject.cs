namespace Trailvex.Engine;

/// <summary>Base of scene objects, components and assets.</summary>
public abstract class EngineObject
{
    public virtual string Name { get; set; } = "";
}
