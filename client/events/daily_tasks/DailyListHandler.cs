using Trailvex.Client.UI;

namespace Trailvex.Client.Events;

/// <summary>The list that holds the row of the daily-tasks event.</summary>
public class DailyListHandler : ListHandler, ILayout<DailyListHandler>
{
    public Action<GameEventDetail>? DailyItemSelected;

    public static Element Layout(DailyListHandler v) => v.FillWith<DailyListItem>(Ui.Column().Gap(18));

    public void CreateOrUpdateFromPool(GameEventDetail detail) => ((DailyListItem)CreateOrUpdateFromPool()).Context = detail;

    /// <summary>Replaces the row. Without an event the list and its header are hidden.</summary>
    public void ShowSection(Label header, GameEventDetail? detail)
    {
        DespawnAll();
        header.SceneObject.SetActive(detail != null);
        SceneObject.SetActive(detail != null);
        if (detail != null)
            CreateOrUpdateFromPool(detail);
    }
}
