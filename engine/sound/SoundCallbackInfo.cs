namespace Trailvex.Engine;

/// <param name="Label">The marker's label.</param>
public record SoundCallbackInfo(string? Label);
