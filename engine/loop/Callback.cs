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
}
