namespace Trailvex.Client.Tests;

/// <summary>Keeps what the player's other apps would be given.</summary>
public sealed class FakeShare : IShare
{
    public List<ShareContent> Shared { get; } = [];
    public List<(string To, ShareContent Content)> Mails { get; } = [];

    public void Sheet(ShareContent content, Action<string, string?>? done = null) => Shared.Add(content);
    public void Mail(string to, ShareContent content, string chooserTitle) => Mails.Add((to, content));
}
