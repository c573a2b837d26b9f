using Trailvex.Client.UI;

namespace Trailvex.Client.Missions;

/// <summary>A list item that is one small picture.</summary>
public class GenericIconListItem : ListItem, ILayout<GenericIconListItem>
{
    internal Image icon = null!;

    public static Element Layout(GenericIconListItem v) => Ui.Image().As(out v.icon).Size(36, 36);
}
