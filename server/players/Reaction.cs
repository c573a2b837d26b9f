using log4net;

namespace Trailvex.Server;

/// <summary>Fires what the content has ready for something that players do.</summary>
internal static class Reaction
{
    private static readonly ILog log = LogManager.GetLogger(nameof(Reaction));

    /// <summary>A fault of the content costs the reaction, not what the player has done.</summary>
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
