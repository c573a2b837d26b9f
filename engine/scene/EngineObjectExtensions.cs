using System.Diagnostics.CodeAnalysis;

namespace Trailvex.Engine;

public static class EngineObjectExtensions
{
    /// <summary>False for none and for a destroyed object.</summary>
    public static bool Exists([NotNullWhen(true)] this EngineObject? o) => throw new NotImplementedException();
}
