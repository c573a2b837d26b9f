namespace Trailvex.Server;

/// <summary>Serves calls of <c>/client/{name}</c>, or of <c>/events/{name}</c>, with this class.</summary>
[AttributeUsage(AttributeTargets.Class, AllowMultiple = true)]
public sealed class ClientOperationAttribute(string name) : Attribute
{
    public string Name { get; } = name;

    /// <summary>The client doesn't repeat this call by itself, so it is told when the database fails.</summary>
    public bool IsAskedOnce { get; init; }
}
