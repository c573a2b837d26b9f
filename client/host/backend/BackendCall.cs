namespace Trailvex.Client.Host;

/// <summary>One attempt at an operation of the backend.</summary>
/// <param name="Path">"client/GetUserData"; a cloud function is "function/" and its name.</param>
/// <param name="Request">The request's record. A repeated attempt sends the same object again.</param>
/// <param name="SessionTicket">Null for what needs no login.</param>
public sealed record BackendCall(string Path, BaseJsonObject Request, string? SessionTicket, string? SecretKey = null)
{
    /// <summary>The operation's or the function's name.</summary>
    public string Name => Path[(Path.IndexOf('/') + 1)..];
}
