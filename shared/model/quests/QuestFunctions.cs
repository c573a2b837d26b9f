/*
 * Declares the cloud functions that fetch quest lines, mark them as read and claim their rewards,
 * each with its request and response types.
 */
namespace OskelShared.Package.Model.Quests;

public static class QuestFunctions
{
    public static readonly CloudFunction<GetQuestLinesRequest, GetQuestLinesResponse> GetQuestLines = new();
    /// <summary>
    /// Replies with a plain string instead of a response class.
    /// </summary>
    public static readonly CloudFunction<MarkQuestLineAsReadRequest, string> MarkQuestLineAsRead = new();
    public static readonly CloudFunction<ClaimQuestRewardsRequest, ClaimQuestRewardsResponse> ClaimQuestRewards = new();
}
