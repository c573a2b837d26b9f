/*
 * Builds the card and fills its pooled rows, one task per call.
 */
using Trailvex.Client.UI;

namespace Trailvex.Client.Events;

/// <summary>The ways to score in an event, on one card.</summary>
public class EventsTaskListHandler : ListHandler, ILayout<EventsTaskListHandler>
{
    public static Element Layout(EventsTaskListHandler v) => v.FillWith<EventsTaskListItem>(Ui.Column().Back(Look.Card).Padding(18, 2));

    /// <summary>
    /// Setup writes all of the row's elements, so a reused row shows nothing of its earlier task.
    /// </summary>
    public EventsTaskListItem CreateOrUpdateFromPool(GameEventTaskDetail task, bool isLast)
    {
        var row = (EventsTaskListItem)CreateOrUpdateFromPool();
        row.Setup(task, isLast);
        return row;
    }
}
