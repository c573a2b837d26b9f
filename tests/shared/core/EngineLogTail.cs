/*
 * Gathers log messages in arrival order through the engine's MessageLogged event, which keeps a
 * reference to the instance until Dispose unsubscribes it.
 */
namespace OskelShared.Tests;

/// <summary>Listens to the engine's log until it is disposed.</summary>
public sealed class EngineLogTail : IDisposable
{
    private readonly List<(LogKind Kind, string Text)> entries = [];

    public EngineLogTail() => EngineLog.MessageLogged += Add;

    public IReadOnlyList<(LogKind Kind, string Text)> Entries => entries;

    public void Dispose() => EngineLog.MessageLogged -= Add;

    private void Add(string text, string stackTrace, LogKind kind) => entries.Add((kind, text));
}
