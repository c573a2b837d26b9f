using Trailvex.Client.UI;

namespace Trailvex.Client.Missions;

/// <summary>The row of one quest line.</summary>
public class QuestLineListItem : QuestHubListItem, ILayout<QuestLineListItem>
{
    /// <summary>The quest controller's own record, not a copy.</summary>
    public QuestLineDetail Context { get; internal set; } = null!;

    public static Element Layout(QuestLineListItem v) => v.BuildRow(Palette.MenderTint);

    public override void OnSelected()
    {
        if (TryGetListHandler(out QuestLineListHandler? list))
            list.QuestLineSelected?.Invoke(this);
    }
}
