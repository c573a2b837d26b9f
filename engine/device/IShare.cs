namespace Trailvex.Engine;

public interface IShare
{
    /// <summary><paramref name="done"/> tells what the player did and, where known, with which target.</summary>
    void Sheet(ShareContent content, Action<string, string?>? done = null);

    void Mail(string to, ShareContent content, string chooserTitle);
}
