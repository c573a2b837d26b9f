using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Missions;

/// <summary>A list of quest lines to choose from.</summary>
public class QuestLineListHandler : ListHandler, ILayout<QuestLineListHandler>
{
    public Action<QuestLineListItem>? QuestLineSelected;

    public static Element Layout(QuestLineListHandler v) => v.FillWith<QuestLineListItem>(Ui.Column().Gap(18));

    /// <param name="complete">The row stands in a section of completed lines.</param>
    public void CreateOrUpdateFromPool(QuestLineDetail detail, bool complete)
    {
        var row = (QuestLineListItem)CreateOrUpdateFromPool();
        row.Context = detail;
        row.ShowPortrait(detail.Content!.PortraitReference);
        row.Title.Text = detail.GetTitleWithProgress();
        row.ShowState(detail.HasAnyRewards(), detail.HasUnreadContent, complete);
    }

    /// <summary>Replaces the rows. Without a line the list and its header are hidden.</summary>
    public void ShowSection(Label header, IEnumerable<QuestLineDetail> lines, bool complete)
    {
        DespawnAll();
        foreach (var line in lines)
            CreateOrUpdateFromPool(line, complete);
        header.SceneObject.SetActive(AllEntries.Count > 0);
        SceneObject.SetActive(AllEntries.Count > 0);
    }
}
