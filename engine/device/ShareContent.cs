namespace Trailvex.Engine;

/// <param name="Files">Paths of files to add; a folder stands for its files.</param>
/// <param name="EmailRecipient">Who gets it when the player shares by mail.</param>
public record ShareContent(
    string? Subject, string? Text, string? Title = null, string? Url = null, IReadOnlyList<string>? Files = null, string? EmailRecipient = null);
