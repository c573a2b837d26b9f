using Trailvex.Client.Host;

namespace Trailvex.Client.Missions;

/// <summary>Makes the backend calls of the quest lines.</summary>
public class QuestService : GameService<QuestService>
{
    private const string Success = "Success";

    /// <param name="questLines">Null means all.</param>
    public FrameTask<GetQuestLinesResponse> GetQuestLines(params IEnumerable<QuestLine?> questLines)
    {
        List<string> ids = [.. questLines.OfType<QuestLine>().Select(questLine => questLine.Id).Distinct()];
        return CallFunction(QuestFunctions.GetQuestLines, ids.Count == 0 ? null : new GetQuestLinesRequest { QuestLineIds = ids });
    }

    /// <param name="taskContextId">Null or empty for the quest's own reward.</param>
    public FrameTask<ClaimQuestRewardsResponse> ClaimQuestRewards(string lineContextId, string questContextId, string? taskContextId) =>
        CallFunction(QuestFunctions.ClaimQuestRewards, new ClaimQuestRewardsRequest
        {
            QuestLineContextId = lineContextId,
            QuestContextId = questContextId,
            TaskContextId = string.IsNullOrEmpty(taskContextId) ? null : taskContextId,
        }, actOnce: true);

    /// <summary>Returns whether the backend accepted the change.</summary>
    /// <param name="readState">The line's unread flag before the change.</param>
    public async FrameTask<bool> MarkQuestLineAsRead(QuestLineDetail detail, bool readState)
    {
        try
        {
            var request = new MarkQuestLineAsReadRequest { QuestLineContextId = detail.ContextId, MarkAsRead = readState };
            var answer = await CallFunction(QuestFunctions.MarkQuestLineAsRead, request);
            return string.Equals(answer, Success, StringComparison.OrdinalIgnoreCase);
        }
        catch (RequestErrorException)
        {
            return false;
        }
    }
}
