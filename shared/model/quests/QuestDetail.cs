/*
 * Holds a player's state in one quest. The content is reached through its id, and only the id is
 * serialized.
 */
using Newtonsoft.Json;

namespace OskelShared.Package.Model.Quests;

public class QuestDetail : BaseJsonObject
{
    private ContentLink<Quest> content;
    private List<QuestTaskDetail>? tasks;

    public string ContextId { get; set; } = "";
    public string ContentId { get => content.Id ?? ""; set => content.Id = value; }
    public bool RewardClaimed { get; set; }
    public List<QuestTaskDetail> Tasks { get => tasks ??= []; set => tasks = value; }

    [JsonIgnore] public Quest? Content => content.Content;
    /// <summary>
    /// Looks at the tasks' rewards, not at the quest's own RewardClaimed. A quest without tasks
    /// gives true, because All holds for an empty list.
    /// </summary>
    [JsonIgnore] public bool AllTasksCompletedAndClaimed => Tasks.All(task => task.RewardClaimed);
}
