namespace Trailvex.Engine;

/// <param name="Files">Paths of files to add; a folder stands for its files.</param>
/// <param name="EmailRecipient">The recipient when the player shares by e-mail.</param>
public record ShareContent(
    string? Subject, string? Text, string? Title = null, string? Url = null, IReadOnlyList<string>? Files = null, string? EmailRecipient = null);
