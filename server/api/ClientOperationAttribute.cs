namespace Trailvex.Server;

/// <summary>Serves calls of <c>/client/{name}</c>, or of <c>/events/{name}</c>, with this class.</summary>
[AttributeUsage(AttributeTargets.Class, AllowMultiple = true)]
public sealed class ClientOperationAttribute(string name) : Attribute
{
    public string Name { get; } = name;

    /// <summary>The client never retries this call, so a database failure is returned as an error.</summary>
    public bool IsAskedOnce { get; init; }
}
