using System.Diagnostics.CodeAnalysis;

namespace Trailvex.Engine;

public static class EngineObjectExtensions
{
    /// <summary>False for null and for a destroyed object.</summary>
    public static bool Exists([NotNullWhen(true)] this EngineObject? o) => o switch
    {
        null => false,
        SceneObject sceneObject => !sceneObject.IsDestroyed,
        Component component => !component.IsDestroyed,
        _ => true,
    };
}
