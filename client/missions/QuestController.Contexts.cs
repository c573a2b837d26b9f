using Trailvex.Client.Player;

namespace Trailvex.Client.Missions;

// The quest lines as the rules engine reads them.
public partial class QuestController
{
    public async FrameTask<List<IEternalQuestLineContext>> GetAllQuestLineContexts(bool ignoreCache = false)
    {
        if (ignoreCache || AllQuestLines == null)
            await GetAllQuestLines(ignoreCache);
        return allClientQuestLineContexts ??=
            [.. (AllQuestLines ?? []).Select(detail => new ClientEternalQuestLineContext(ThisClientEternalPlayerContext.Instance, detail))];
    }

    /// <summary>In the order of the definitions, without those that the player doesn't have.</summary>
    public async FrameTask<List<IEternalQuestLineContext>> GetQuestLineContexts(List<QuestLine> questLines, bool ignoreCache = false)
    {
        var contexts = await GetAllQuestLineContexts(ignoreCache);
        return [.. questLines.Select(questLine => Find(contexts, questLine)).OfType<IEternalQuestLineContext>()];
    }

    public async FrameTask<IEternalQuestLineContext?> GetQuestLineContext(QuestLine? questLine, bool ignoreCache = false) =>
        questLine == null ? null : Find(await GetAllQuestLineContexts(ignoreCache), questLine);

    public async FrameTask<IEternalQuestLineContext?> GetQuestLineContext(string? contextId, bool ignoreCache = false) =>
        contextId.IsValidGuid() ? (await GetAllQuestLineContexts(ignoreCache)).Find(context => context.ContextId == contextId) : null;

    private static IEternalQuestLineContext? Find(List<IEternalQuestLineContext> contexts, QuestLine? questLine) =>
        questLine == null ? null : contexts.Find(context => context.TheQuestLine == questLine);
}
