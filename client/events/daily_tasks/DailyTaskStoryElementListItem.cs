using Trailvex.Client.UI;

namespace Trailvex.Client.Events;

/// <summary>One paragraph of the daily tasks' story, with an optional title.</summary>
public class DailyTaskStoryElementListItem : ListItem, ILayout<DailyTaskStoryElementListItem>
{
    internal Label titleText = null!;
    internal Label bodyText = null!;

    public static Element Layout(DailyTaskStoryElementListItem v) =>
        Parts.Texts(Ui.Text("", Look.Label.On(Palette.Paper)).As(out v.titleText), Ui.Text("", Look.Body.On(Palette.Mist)).As(out v.bodyText));
}
