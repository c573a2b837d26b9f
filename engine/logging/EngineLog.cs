namespace Trailvex.Engine;

/// <summary>The engine's own log: every entry of every logger ends up here.</summary>
public static class EngineLog
{
    /// <summary>Text, stack trace and kind of an entry; raised on the main thread.</summary>
    public static event Action<string, string, LogKind> MessageLogged { add => throw new NotImplementedException(); remove => throw new NotImplementedException(); }
    public static void Write(LogKind kind, string text, EngineObject? context = null) => throw new NotImplementedException();
    public static void Exception(Exception error, EngineObject? context = null) => throw new NotImplementedException();
}
