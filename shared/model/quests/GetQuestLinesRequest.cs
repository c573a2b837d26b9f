namespace OskelShared.Package.Model.Quests;

public class GetQuestLinesRequest : BaseJsonObject
{
    /// <summary>The content ids to fetch.</summary>
    public List<string>? QuestLineIds { get; set; }
}
