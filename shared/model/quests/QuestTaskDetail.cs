/*
 * Holds a player's progress in one quest task, while the linked content says how much is needed:
 * with a CompletionProgress of 5, a Progress of 5 completes the task and 4 doesn't.
 * RewardsAvailable checks for content before it reads IsCompleted, which would otherwise throw.
 */
using Newtonsoft.Json;

namespace OskelShared.Package.Model.Quests;

public class QuestTaskDetail : BaseJsonObject
{
    private ContentLink<QuestTask> content;

    public string ContextId { get; set; } = "";
    /// <summary>
    /// The id lives in the content link, so setting it also changes what Content looks up.
    /// </summary>
    public string ContentId { get => content.Id ?? ""; set => content.Id = value; }
    public int Progress { get; set; }
    public bool RewardClaimed { get; set; }

    [JsonIgnore] public QuestTask? Content => content.Content;

    /// <summary>Throws for an unknown task.</summary>
    [JsonIgnore]
    public bool IsCompleted => Content is { } task
        ? Progress >= task.CompletionProgress
        : throw new InvalidOperationException($"There is no quest task with the id {ContentId}.");

    /// <summary>An unknown task has nothing to claim.</summary>
    [JsonIgnore] public bool RewardsAvailable => !RewardClaimed && Content is not null && IsCompleted;
}
