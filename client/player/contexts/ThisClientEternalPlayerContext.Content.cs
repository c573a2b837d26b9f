/*
 * Answers the rules engine's questions about quests, live events and the map by asking the
 * controller in charge of each. Quest queries are passed on as they are. Event queries all go
 * through GetGameEvents and search its list, so they share its handling of a missing response.
 */
using Trailvex.Client.Events;
using Trailvex.Client.Map;
using Trailvex.Client.Missions;

namespace Trailvex.Client.Player;

// The player's quests, live events and map.
public partial class ThisClientEternalPlayerContext
{
    public FrameTask<List<IEternalQuestLineContext>> GetAllQuestLineContexts() => QuestController.Instance.GetAllQuestLineContexts();
    public FrameTask<List<IEternalQuestLineContext>> GetQuestLineContexts(List<QuestLine> questLines) =>
        QuestController.Instance.GetQuestLineContexts(questLines);
    public FrameTask<IEternalQuestLineContext?> GetQuestLineContext(QuestLine questLine) => QuestController.Instance.GetQuestLineContext(questLine);
    public FrameTask<IEternalQuestLineContext?> GetQuestLineContext(string contextId) => QuestController.Instance.GetQuestLineContext(contextId);

    /// <summary>
    /// Finds one event by its context id, while the overload below compares the content id. Both
    /// give null when nothing matches.
    /// </summary>
    public async FrameTask<IEternalGameEventContext?> GetGameEventContext(string contextId) =>
        (await GetGameEvents()).Find(detail => detail.ContextId == contextId);
    public async FrameTask<IEternalGameEventContext?> GetGameEventContext(GameEvent gameEvent) =>
        (await GetGameEvents()).Find(detail => detail.ContentId == gameEvent.Id);
    /// <summary>
    /// Copied into a new list, because a list of GameEventDetail can't be used as a list of its
    /// interface.
    /// </summary>
    public async FrameTask<List<IEternalGameEventContext>> GetAllGameEventContexts() => [.. await GetGameEvents()];

    public async FrameTask<ISingleplayerMapContext?> GetCurrentSingleplayerMapAsync() => await PathroverMapController.Instance.GetLocalMapDetail();

    /// <summary>
    /// A missing response or list becomes an empty list, so callers can't tell a failed request
    /// from having no events.
    /// </summary>
    private static async FrameTask<List<GameEventDetail>> GetGameEvents() => (await EventsController.Instance.GetGameEvents())?.GameEvents ?? [];
}
