using Newtonsoft.Json;

namespace OskelShared.Package.Model.Quests;

/// <summary>A player's quest line, as the backend keeps it.</summary>
public class QuestLineDetail : BaseJsonObject
{
    private ContentLink<QuestLine> content;
    private List<QuestDetail>? quests;

    /// <summary>The id of the player's instance.</summary>
    public string ContextId { get; set; } = "";
    public string ContentId { get => content.Id ?? ""; set => content.Id = value; }
    public bool HasUnreadContent { get; set; }
    public List<QuestDetail> Quests { get => quests ??= []; set => quests = value; }

    [JsonIgnore] public QuestLine? Content => content.Content;

    /// <summary>The first quest without its reward claimed, even when later ones have theirs.</summary>
    [JsonIgnore] public QuestDetail? CurrentQuest => Quests.Find(quest => !quest.RewardClaimed);

    /// <summary>The place of the current quest, counted from 1, and the number of quests.</summary>
    [JsonIgnore]
    public (int Current, int Total) CurrentQuestLineProgress =>
        (CurrentQuest is { } current ? Quests.IndexOf(current) + 1 : Quests.Count, Quests.Count);

    [JsonIgnore] public int CompletedAndClaimedCount => Quests.Count(quest => quest.RewardClaimed);
    [JsonIgnore] public bool AllCompletedAndClaimed => CompletedAndClaimedCount == Quests.Count;
}
