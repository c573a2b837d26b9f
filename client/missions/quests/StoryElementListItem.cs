using Trailvex.Client.UI;

namespace Trailvex.Client.Missions;

/// <summary>One paragraph of a quest line's story.</summary>
public class StoryElementListItem : ListItem, ILayout<StoryElementListItem>
{
    internal Label Text = null!;

    public static Element Layout(StoryElementListItem v) => Ui.Text("", Look.Body).As(out v.Text);
}
