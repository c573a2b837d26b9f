using Trailvex.Client.Host;

namespace Trailvex.Client.Missions;

/// <summary>The player's quest lines and their progress.</summary>
public partial class QuestController : GameController<QuestController>, IBootstrapController, IDisposableController
{
    private static readonly ILog log = LogManager.GetLogger(nameof(QuestController));

    private FrameTask<GetQuestLinesResponse>? allQuestLinesTask;
    private List<IEternalQuestLineContext>? allClientQuestLineContexts;

    /// <summary>The player did something that may have moved a quest: what is cached is too old to be shown.</summary>
    public bool DidPlayerActionDirtiedQuests { get; set; }

    /// <summary>The backend's records; none until they have come.</summary>
    public List<QuestLineDetail>? AllQuestLines =>
        allQuestLinesTask is { } task && task.AsTask().IsCompletedSuccessfully ? task.AsTask().Result.QuestLines : null;

    public List<BootstrappingOperation> CreateOperations() =>
        [new(BootstrappingOperationPhase.Regular, async FrameTask () => await GetAllQuestLines(ignoreCache: true), nameof(GetAllQuestLines), 1, false)];

    public FrameTask Dispose()
    {
        allQuestLinesTask = null;
        allClientQuestLineContexts = null;
        DidPlayerActionDirtiedQuests = false;
        return FrameTask.CompletedTask;
    }

    /// <summary>None when the backend refuses.</summary>
    public async FrameTask<GetQuestLinesResponse?> GetAllQuestLines(bool ignoreCache = false)
    {
        if (!ignoreCache && allQuestLinesTask is { IsFaulted: false, IsCanceled: false } known)
            return await known;

        try
        {
            var fetch = QuestService.Instance.GetQuestLines();
            allQuestLinesTask = fetch;
            var answer = await fetch;
            allClientQuestLineContexts = null;
            DidPlayerActionDirtiedQuests = false;
            log.Info($"Fetched all {answer.QuestLines.Count} of the players quests");
            return answer;
        }
        catch (RequestErrorException e)
        {
            log.Fatal("Unsupported", new UnhandledRequestErrorException(e));
            return null;
        }
    }

    /// <summary>Clears the mark of a quest line that the player has looked at. False when the backend refuses, which brings the mark back.</summary>
    public async FrameTask<bool> MarkQuestLineAsRead(QuestLineDetail detail)
    {
        var line = AllQuestLines?.FindLast(known => known.ContextId == detail.ContextId);
        var hadUnreadContent = line?.HasUnreadContent ?? true;
        line?.HasUnreadContent = false;
        log.Info($"Marking {detail.Content?.Name} as read");
        var accepted = await QuestService.Instance.MarkQuestLineAsRead(detail, hadUnreadContent);
        if (!accepted)
            line?.HasUnreadContent = hadUnreadContent;
        return accepted;
    }
}
