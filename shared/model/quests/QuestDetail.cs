using Newtonsoft.Json;

namespace OskelShared.Package.Model.Quests;

public class QuestDetail : BaseJsonObject
{
    private Quest? content;
    private List<QuestTaskDetail>? tasks;

    public string ContextId { get; set; } = "";
    public string ContentId { get; set; } = "";
    public bool RewardClaimed { get; set; }
    public List<QuestTaskDetail> Tasks { get => tasks ??= []; set => tasks = value; }

    [JsonIgnore] public Quest? Content => content ??= SharedGameDataControllerProvider.Instance.Get<Quest>(ContentId);
    [JsonIgnore] public bool AllTasksCompletedAndClaimed => Tasks.All(task => task.RewardClaimed);
}
