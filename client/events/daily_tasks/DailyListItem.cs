using Trailvex.Client.Missions;
using Trailvex.Client.UI;

namespace Trailvex.Client.Events;

/// <summary>The row of the daily-tasks event, highlighted while one of its rewards waits.</summary>
public class DailyListItem : QuestHubListItem, ILayout<DailyListItem>
{
    /// <summary>Called after each redraw.</summary>
    public Action<GameEventDetail>? OnContextUpdatedHook;

    /// <summary>Setting another record redraws the row; setting the same one does nothing.</summary>
    public GameEventDetail? Context
    {
        get;
        set
        {
            if (ReferenceEquals(field, value))
                return;
            field = value;
            if (value != null)
                OnContextUpdated(value);
        }
    }

    public static Element Layout(DailyListItem v) => v.BuildRow(Palette.Sand);

    public void OnContextUpdated(GameEventDetail detail)
    {
        var hasReward = EventsController.DailyEventHasAtLeastOneUnclaimedReward(detail);
        ShowState(hasReward, isUnread: hasReward, isCompleted: false);
        Title.Text = detail.Name ?? "";
        detail.Content?.IconReference?.LoadAndAssignSprite(Portrait); // also after a despawn: the row keeps its record in the pool
        OnContextUpdatedHook?.Invoke(detail);
    }

    public override void OnSelected()
    {
        if (TryGetListHandler(out DailyListHandler? list))
            list.DailyItemSelected?.Invoke(Context!);
    }
}
