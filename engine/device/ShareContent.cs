namespace Trailvex.Engine;

/// <param name="Files">Paths of files to add.</param>
public record ShareContent(string? Subject, string? Text, string? Title = null, string? Url = null, IReadOnlyList<string>? Files = null);
