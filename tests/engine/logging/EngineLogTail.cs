namespace Trailvex.Engine.Tests;

/// <summary>Records the engine's log until it is disposed.</summary>
public sealed class EngineLogTail : IDisposable
{
    public EngineLogTail() => EngineLog.MessageLogged += Add;

    public List<(LogKind Kind, string Text)> Entries { get; } = [];

    /// <summary>The text of every entry.</summary>
    public List<string> Texts { get; } = [];

    /// <summary>The text of every error and exception.</summary>
    public List<string> Errors { get; } = [];

    public void Dispose() => EngineLog.MessageLogged -= Add;

    private void Add(string text, string stackTrace, LogKind kind)
    {
        Entries.Add((kind, text));
        Texts.Add(text);
        if (kind is LogKind.Error or LogKind.Exception)
            Errors.Add(text);
    }
}
