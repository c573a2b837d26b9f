namespace Trailvex.Engine;

public interface IShare
{
    /// <summary>Opens the share sheet. <paramref name="done"/> receives what the player did and, if known, the target app.</summary>
    void Sheet(ShareContent content, Action<string, string?>? done = null);

    void Mail(string to, ShareContent content, string chooserTitle);
}
