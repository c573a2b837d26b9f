using Trailvex.Client.Events;
using Trailvex.Client.Host;
using Trailvex.Client.Run;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Missions;

/// <summary>Caches the player's quest lines. Claims and read marks change the cached records in place, so screens that hold them see the change.</summary>
public partial class QuestController : GameController<QuestController>, IBootstrapController, IInitializableController, IDisposableController
{
    private static readonly ILog log = LogManager.GetLogger(nameof(QuestController));

    // Each claim is known by the context id of its quest or task.
    private readonly HashSet<string> claimsUnderWay = [];
    private readonly HashSet<string> paidClaims = [];
    private readonly QuietRenewal renewal = new(pause: TimeSpan.FromSeconds(10));

    private GetQuestLinesResponse? cachedResponse;
    private FrameTask newestFetch;
    private int fetches;
    private ActiveRunController? activeRunController;
    private DateTime cachedOn = DateTime.MaxValue;

    /// <summary>
    /// Set when a player action may have changed quest progress, so the cache is stale. Setting it also marks the events as
    /// stale, as their tasks count the same actions. Also true from the next day on: there is a task for coming by on several days.
    /// </summary>
    public bool DidPlayerActionDirtiedQuests
    {
        get => field || cachedOn < Time.UtcNow.UtcDateTime.Date;
        set
        {
            field = value;
            if (value)
                EventsController.Instance.MarkStale();
        }
    }

    /// <summary>Null until a fetch has succeeded.</summary>
    public List<QuestLineDetail>? AllQuestLines
    {
        get => cachedResponse?.QuestLines;
        set
        {
            cachedResponse = value == null ? null : new() { QuestLines = value };
            MarkPaidClaims();
            DropContexts();
        }
    }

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
        cachedOn = DateTime.MaxValue;
        paidClaims.Clear();
        DidPlayerActionDirtiedQuests = false;
        return FrameTask.CompletedTask;
    }

    /// <summary>Call it in every frame of a screen that shows whether quests have news.</summary>
    public void RenewQuietly()
    {
        if (DidPlayerActionDirtiedQuests)
            renewal.TryStart(async () => await GetAllQuestLines() != null && !DidPlayerActionDirtiedQuests);
    }

    /// <summary>
    /// Fetches the quest lines unless the known ones are current or on their way. When the request fails, the known ones stay; null without any.
    /// </summary>
    public async FrameTask<GetQuestLinesResponse?> GetAllQuestLines(bool ignoreCache = false)
    {
        if (ignoreCache || DidPlayerActionDirtiedQuests || (cachedResponse == null && newestFetch.IsCompleted))
            newestFetch = Fetch(++fetches);
        if (!newestFetch.IsCompleted)
            await newestFetch;
        return cachedResponse;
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
            var response = await PVCHelper.Instance.CoverUntil(
                QuestService.Instance.ClaimQuestRewards(lineDetail.ContextId, questDetail.ContextId, taskDetail?.ContextId));
            log.Info("Rewards successfully claimed!");
            paidClaims.Add(claim);
            MarkPaidClaims();
            if (taskDetail != null)
                taskDetail.RewardClaimed = true;
            else
                questDetail.RewardClaimed = lineDetail.HasUnreadContent = DidPlayerActionDirtiedQuests = true;
            return response;
        }
        catch (RequestErrorException e)
        {
            ReportFailedClaim(e);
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
            DidPlayerActionDirtiedQuests |= activeRunController?.LastRunDetails is { HasMissedEnd: true };
        }
    }

    private async FrameTask Fetch(int number)
    {
        try
        {
            DidPlayerActionDirtiedQuests = false; // not after the fetch, which may miss an action that comes meanwhile
            var today = (Time.UtcNow - EventsController.ClockTolerance).UtcDateTime.Date; // the backend's own day, also when the answer comes after midnight
            var response = await QuestService.Instance.GetQuestLines();
            log.Info($"Fetched all {response.QuestLines.Count} of the players quests");
            if (number != fetches)
                return; // a later request has been sent
            (cachedOn, AllQuestLines) = (today, response.QuestLines);
            QuestBadges.WriteQuestLines();
        }
        catch (RequestErrorException e)
        {
            log.FailedToRenew(e, isKnown: cachedResponse != null);
            DidPlayerActionDirtiedQuests = true;
        }
    }

    /// <summary>The answer to a request from before a claim can arrive after the claim's own, and still offers the reward.</summary>
    private void MarkPaidClaims()
    {
        foreach (var quest in (AllQuestLines ?? []).SelectMany(line => line.Quests))
        {
            quest.RewardClaimed |= paidClaims.Contains(quest.ContextId);
            foreach (var task in quest.Tasks)
                task.RewardClaimed |= paidClaims.Contains(task.ContextId);
        }
    }
}
