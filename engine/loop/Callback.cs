namespace Trailvex.Engine;

/// <summary>Calls of the game's code that must not take their caller down.</summary>
internal static class Callback
{
    /// <summary>A failure goes to the log, with the owner's place.</summary>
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

    /// <summary>The same for what runs in every frame: a static step needs no memory.</summary>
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
