/*
 * Looks up the player's live events in Events.Current, by context id or by content, and gives null
 * where nothing matches. None of the lookups opens due events; OpenDue has to run first for a new
 * window to appear.
 */
namespace Trailvex.Server;

public sealed partial class ServerPlayer
{
    public FrameTask<List<IEternalGameEventContext>> GetAllGameEventContexts() =>
        FrameTask<List<IEternalGameEventContext>>.FromResult([.. Events.Current]);

    /// <summary>
    /// Current holds one instance per event, so the id of an earlier window gives null once a later
    /// one has replaced it.
    /// </summary>
    public FrameTask<IEternalGameEventContext?> GetGameEventContext(string contextId) =>
        FrameTask<IEternalGameEventContext?>.FromResult(Events.Current.FirstOrDefault(gameEvent => gameEvent.ContextId == contextId));

    public FrameTask<IEternalGameEventContext?> GetGameEventContext(GameEvent gameEvent) =>
        FrameTask<IEternalGameEventContext?>.FromResult(Events.Current.FirstOrDefault(current => current.ContentId == gameEvent.Id));
}
