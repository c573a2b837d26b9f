using Newtonsoft.Json.Linq;

namespace Trailvex.Engine;

/// <summary>How values of one type are read from and written to an asset file. The reader and writer handle null themselves.</summary>
internal abstract class AuthoredForm
{
    /// <summary>The value, or null after reporting a problem to the reader.</summary>
    public abstract object? Read(AuthoredToken token, AuthoredReader reader);

    public abstract JToken Write(object value, AuthoredWriter writer);
}
