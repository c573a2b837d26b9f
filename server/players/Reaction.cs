using log4net;

namespace Trailvex.Server;

/// <summary>Fires the content's triggers for a player's action.</summary>
internal static class Reaction
{
    private static readonly ILog log = LogManager.GetLogger(nameof(Reaction));

    /// <summary>An exception in the content aborts only this reaction, not the player's action.</summary>
    public static async FrameTask Fire<C>(ITrigger<C>? trigger, C context, GameData? content)
    {
        if (trigger is null)
            return;
        try
        {
            await trigger.FireAsync(context);
        }
        catch (Exception error) when (!Database.IsOutage(error))
        {
            log.Error($"A reaction of {content?.Name} failed.", error);
        }
    }
}
