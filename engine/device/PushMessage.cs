namespace Trailvex.Engine;

/// <param name="Opened">The player tapped the message.</param>
public record PushMessage(string? Title, string? Body, IReadOnlyDictionary<string, string> Data, bool Opened);
