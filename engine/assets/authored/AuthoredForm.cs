using Newtonsoft.Json.Linq;

namespace Trailvex.Engine;

/// <summary>How the values of one type stand in an asset file. None is handled by the reader and writer.</summary>
internal abstract class AuthoredForm
{
    /// <summary>The value, or none after reporting a problem to the reader.</summary>
    public abstract object? Read(AuthoredToken token, AuthoredReader reader);

    public abstract JToken Write(object value, AuthoredWriter writer);
}
