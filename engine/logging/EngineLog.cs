using log4net;

namespace Trailvex.Engine;

/// <summary>The engine's own log. Every entry of every logger ends up here, and every entry made here in the log files.</summary>
public static class EngineLog
{
    private static readonly ILog files = LogManager.GetLogger("Engine");

    [ThreadStatic]
    private static bool isTelling;

    static EngineLog() => EngineLogAppender.Attach();

    /// <summary>
    /// Text, stack trace and kind of an entry; raised on the main thread. An entry made by a listener goes to the files
    /// only.
    /// </summary>
    public static event Action<string, string, LogKind>? MessageLogged;

    public static void Write(LogKind kind, string text, EngineObject? context = null)
    {
        text = WithPlace(text, context);
        ToFiles(kind, text, null);
        Tell(text, kind == LogKind.Log ? "" : Environment.StackTrace, kind);
    }

    public static void Exception(Exception error, EngineObject? context = null)
    {
        var text = WithPlace($"{error.GetType().Name}: {error.Message}", context);
        ToFiles(LogKind.Exception, text, error);
        Tell(text, error.ToString(), LogKind.Exception);
    }

    /// <summary>Raises <see cref="MessageLogged"/> for an entry that is already in the log files.</summary>
    internal static void Tell(string text, string stackTrace, LogKind kind)
    {
        if (isTelling || MessageLogged == null)
            return;
        if (GameLoop.Main is { } loop && FrameContext.Current != loop)
            loop.Post(() => Raise(text, stackTrace, kind));
        else
            Raise(text, stackTrace, kind);
    }

    private static void Raise(string text, string stackTrace, LogKind kind)
    {
        isTelling = true;
        try
        {
            foreach (var listener in Delegate.EnumerateInvocationList(MessageLogged))
            {
                try
                {
                    listener(text, stackTrace, kind);
                }
                catch (Exception error)
                {
                    files.Error("A listener of the log failed.", error);
                }
            }
        }
        finally
        {
            isTelling = false;
        }
    }

    private static void ToFiles(LogKind kind, string text, Exception? error)
    {
        var wasTelling = isTelling;
        isTelling = true;
        switch (kind)
        {
            case LogKind.Log:
                files.Info(text);
                break;
            case LogKind.Warning:
                files.Warn(text);
                break;
            default:
                files.Error(text, error);
                break;
        }
        isTelling = wasTelling;
    }

    private static string WithPlace(string text, EngineObject? context)
    {
        var place = context switch
        {
            SceneObject o => o.Path,
            Component c => $"{c.SceneObject.Path} ({c.GetType().Name})",
            Asset { AssetId.Length: > 0 } asset => asset.AssetId,
            _ => context?.Name,
        };
        return string.IsNullOrEmpty(place) ? text : $"{place}: {text}";
    }
}
