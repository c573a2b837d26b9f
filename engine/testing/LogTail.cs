namespace Trailvex.Engine;

/// <summary>The last entries of the log, for the message of a failing test.</summary>
internal sealed class LogTail : IDisposable
{
    private const int Length = 20;
    private readonly Queue<string> lines = [];

    public LogTail() => EngineLog.MessageLogged += Add;

    public void Dispose() => EngineLog.MessageLogged -= Add;

    public override string ToString() => string.Join(Environment.NewLine, lines);

    private void Add(string text, string stackTrace, LogKind kind)
    {
        lines.Enqueue($"{kind}: {text}");
        if (lines.Count > Length)
            lines.Dequeue();
    }
}
