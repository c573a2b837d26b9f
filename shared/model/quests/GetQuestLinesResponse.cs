/*
 * Returns the fetched quest lines.
 */
namespace OskelShared.Package.Model.Quests;

public class GetQuestLinesResponse : BaseJsonObject
{
    private List<QuestLineDetail>? questLines;

    /// <summary>
    /// A null list is replaced and stored on the first read, so items added through the getter are
    /// kept.
    /// </summary>
    public List<QuestLineDetail> QuestLines { get => questLines ??= []; set => questLines = value; }
}
