using Trailvex.Client.Player;

namespace Trailvex.Client.Missions;

// The quest lines as the rules engine reads them. The collections are built on first use, and null while no lines are cached.
public partial class QuestController
{
    private List<IEternalQuestLineContext>? allClientQuestLineContexts;
    private Dictionary<string, IEternalQuestLineContext>? clientQuestLineContextsByContextId;
    private Dictionary<QuestLine, IEternalQuestLineContext>? clientQuestLineContextsByQuestLine;

    public List<IEternalQuestLineContext>? AllClientQuestLineContexts => AllQuestLines is { } lines
        ? allClientQuestLineContexts ??= [.. lines.Select(detail => new ClientEternalQuestLineContext(ThisClientEternalPlayerContext.Instance, detail))]
        : null;

    public Dictionary<string, IEternalQuestLineContext>? ClientQuestLineContextsByContextId => AllClientQuestLineContexts is { } contexts
        ? clientQuestLineContextsByContextId ??= contexts.ToDictionary(context => context.ContextId)
        : null;

    /// <summary>Without the lines whose definition is unknown.</summary>
    public Dictionary<QuestLine, IEternalQuestLineContext>? ClientQuestLineContextsByQuestLine => AllClientQuestLineContexts is { } contexts
        ? clientQuestLineContextsByQuestLine ??= contexts.Where(context => context.TheQuestLine != null)
            .DistinctBy(context => context.TheQuestLine).ToDictionary(context => context.TheQuestLine!)
        : null;

    /// <summary>Empty when the request fails.</summary>
    public async FrameTask<List<IEternalQuestLineContext>> GetAllQuestLineContexts(bool ignoreCache = false)
    {
        await FetchIfNeeded(ignoreCache);
        return AllClientQuestLineContexts ?? [];
    }

    /// <summary>In the order of the definitions, without those that the player doesn't have.</summary>
    public async FrameTask<List<IEternalQuestLineContext>> GetQuestLineContexts(List<QuestLine> questLines, bool ignoreCache = false)
    {
        await FetchIfNeeded(ignoreCache);
        return [.. questLines.OfType<QuestLine>().Select(FindContext).OfType<IEternalQuestLineContext>()];
    }

    public async FrameTask<IEternalQuestLineContext?> GetQuestLineContext(QuestLine? questLine, bool ignoreCache = false)
    {
        if (questLine == null)
            return null;
        await FetchIfNeeded(ignoreCache);
        return FindContext(questLine);
    }

    public async FrameTask<IEternalQuestLineContext?> GetQuestLineContext(string? contextId, bool ignoreCache = false)
    {
        if (!contextId.IsValidGuid())
            return null;
        await FetchIfNeeded(ignoreCache);
        return ClientQuestLineContextsByContextId?.GetValueOrDefault(contextId!);
    }

    private IEternalQuestLineContext? FindContext(QuestLine questLine) => ClientQuestLineContextsByQuestLine?.GetValueOrDefault(questLine);

    private async FrameTask FetchIfNeeded(bool ignoreCache)
    {
        if (ignoreCache || AllQuestLines == null)
            await GetAllQuestLines(ignoreCache);
    }

    /// <summary>Contexts hold the records that they were built from, so new records need new contexts.</summary>
    private void DropContexts() => (allClientQuestLineContexts, clientQuestLineContextsByContextId, clientQuestLineContextsByQuestLine) = (null, null, null);
}
