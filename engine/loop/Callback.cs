namespace Trailvex.Engine;

/// <summary>Calls game code and logs its exceptions instead of propagating them.</summary>
internal static class Callback
{
    /// <summary>An exception is logged with the owner's path.</summary>
    public static void Run(Action callback, EngineObject? owner = null)
    {
        try
        {
            callback();
        }
        catch (Exception error)
        {
            EngineLog.Exception(error, owner);
        }
    }

    /// <summary>For per-frame calls: a static <paramref name="step"/> allocates nothing.</summary>
    public static void Run<T>(T part, Action<T> step)
    {
        try
        {
            step(part);
        }
        catch (Exception error)
        {
            EngineLog.Exception(error, part as EngineObject);
        }
    }
}
