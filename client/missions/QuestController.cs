using Trailvex.Client.Events;
using Trailvex.Client.Host;
using Trailvex.Client.Player;
using Trailvex.Client.Run;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Missions;

/// <summary>Caches the player's quest lines. Claims and read marks change the cached records in place, so screens that hold them see the change.</summary>
public partial class QuestController : GameController<QuestController>, IBootstrapController, IInitializableController, IDisposableController
{
    private static readonly ILog log = LogManager.GetLogger(nameof(QuestController));

    /// <summary>The context ids of the quests and tasks whose claims are under way.</summary>
    private readonly HashSet<string> claimsUnderWay = [];

    private FrameTask<GetQuestLinesResponse>? allQuestLinesTask;
    private ActiveRunController? activeRunController;
    private DateTime cachedOn = DateTime.MaxValue;

    /// <summary>
    /// Set when a player action may have changed quest progress, so the cache is stale. Setting it also marks the events as stale, as their tasks count the
    /// same actions. Also true from the next day on: there is a task for coming by on several days.
    /// </summary>
    public bool DidPlayerActionDirtiedQuests
    {
        get => field || IsCachedFromEarlierDay;
        set
        {
            field = value;
            if (value)
                EventsController.Instance.MarkStale();
        }
    }

    /// <summary>Null until a fetch has succeeded, and while a new one runs.</summary>
    public List<QuestLineDetail>? AllQuestLines
    {
        get => allQuestLinesTask is { } task && task.AsTask().IsCompletedSuccessfully ? task.AsTask().Result.QuestLines : null;
        set => SetFetch(value == null ? null : FrameTask<GetQuestLinesResponse>.FromResult(new() { QuestLines = value }));
    }

    private bool IsCachedFromEarlierDay => cachedOn < Time.UtcNow.UtcDateTime.Date;

    public List<BootstrappingOperation> CreateOperations() =>
        [new(BootstrappingOperationPhase.Regular, async FrameTask () => await GetAllQuestLines(ignoreCache: true), nameof(GetAllQuestLines), 1, false)];

    public void Initialize()
    {
        activeRunController = ActiveRunController.Instance;
        activeRunController.RunEnded += UpdateQuestLineCacheAtRunEnd;
    }

    public FrameTask Dispose()
    {
        activeRunController?.RunEnded -= UpdateQuestLineCacheAtRunEnd;
        AllQuestLines = null;
        DidPlayerActionDirtiedQuests = false;
        return FrameTask.CompletedTask;
    }

    /// <summary>Null when the request fails, which is logged as fatal.</summary>
    public async FrameTask<GetQuestLinesResponse?> GetAllQuestLines(bool ignoreCache = false)
    {
        if (!ignoreCache && !DidPlayerActionDirtiedQuests && allQuestLinesTask is { IsFaulted: false, IsCanceled: false } known)
            return await known;

        try
        {
            var isNewDay = IsCachedFromEarlierDay;
            DidPlayerActionDirtiedQuests = false; // not after the fetch, which may miss an action that comes meanwhile
            var fetch = QuestService.Instance.GetQuestLines();
            SetFetch(fetch);
            var response = await fetch;
            log.Info($"Fetched all {response.QuestLines.Count} of the players quests");
            if (isNewDay)
                await PlayerController.Instance.RefreshLocalPlayerInventory(); // the service plants donations on the first call of a day
            return response;
        }
        catch (RequestErrorException e)
        {
            log.FatalUnsupported(e);
            return null;
        }
    }

    /// <summary>
    /// Null when the request fails, after the error has been shown to the player. Also null, without a request, when the reward is claimed or being
    /// claimed: a screen that was opened during the claim still offers it.
    /// </summary>
    /// <param name="taskDetail">Null for the quest's own reward.</param>
    public async FrameTask<ClaimQuestRewardsResponse?> ClaimReward(QuestLineDetail lineDetail, QuestDetail questDetail, QuestTaskDetail? taskDetail = null)
    {
        var claim = taskDetail?.ContextId ?? questDetail.ContextId;
        if ((taskDetail?.RewardClaimed ?? questDetail.RewardClaimed) || !claimsUnderWay.Add(claim))
            return null;
        log.Info(taskDetail != null ? $"Claiming task reward {taskDetail.Content?.Name}" : $"Claiming quest reward {questDetail.Content?.Name}");
        try
        {
            var response = await QuestService.Instance.ClaimQuestRewards(lineDetail.ContextId, questDetail.ContextId, taskDetail?.ContextId);
            log.Info("Rewards successfully claimed!");
            if (taskDetail != null)
                taskDetail.RewardClaimed = true;
            else
                questDetail.RewardClaimed = lineDetail.HasUnreadContent = DidPlayerActionDirtiedQuests = true;
            return response;
        }
        catch (RequestErrorException e)
        {
            ReportRefusedClaim(e);
            return null;
        }
        finally
        {
            claimsUnderWay.Remove(claim);
        }
    }

    /// <summary>Clears the line's unread flag at once. False when the request fails, which restores the flag.</summary>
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

    /// <summary>Merges the lines that the match server sent with the end of the run.</summary>
    public void UpdateQuestLineCacheAtRunEnd(ActiveRun run)
    {
        if (AllQuestLines is not { } cached)
        {
            log.Info("Skipping updating cached quest lines at end of run because the quest lines were never cached.");
        }
        else if (run.GameEndDetail?.IncompleteQuestLines is { Count: > 0 } updated)
        {
            AllQuestLines = cached.MergedWith(updated, line => line.ContextId);
            log.Info("Updated cached quest lines with data received from the multiplayer server at end of run.");
        }
        else
        {
            log.Info("Skipping updating cached quest lines because the multiplayer server did not provide any updated quest line details.");
        }
    }

    private void SetFetch(FrameTask<GetQuestLinesResponse>? fetch)
    {
        allQuestLinesTask = fetch;
        cachedOn = fetch == null ? DateTime.MaxValue : Time.UtcNow.UtcDateTime.Date;
        DropContexts();
    }
}
