/*
 * Lays out the tasks tab as a scrolling column of three sections, each a heading with its list,
 * above a countdown and a button to all quests; the headings start hidden and are passed to
 * ShowSection with their lists.
 */
using Trailvex.Client.Missions;
using Trailvex.Client.UI;

namespace Trailvex.Client.Events;

public partial class DailyLoginTasksTab : ILayout<DailyLoginTasksTab>
{
    public static Element Layout(DailyLoginTasksTab v)
    {
        var empty = Parts.Empty("runners/bram", "Nobody needs a hand today. Go for a run.").Inactive();
        v.emptyLabel = empty.Object;
        var sections = Ui.Column(
            Parts.Heading("Daily tasks").As(out v.dailyTasksHeader).Inactive(),
            Ui.Make<DailyListHandler>().As(out v.dailyList).Name("Daily"),
            Parts.Heading("Under way").As(out v.activeQuestsHeader).Inactive(),
            Ui.Make<QuestLineListHandler>().As(out v.activeList).Name("Active"),
            Parts.Heading("Finished").As(out v.completedQuestsHeader).Inactive(),
            Ui.Make<QuestLineListHandler>().As(out v.completedList).Name("Completed"),
            empty
        ).Padding(20, 8).Gap(18);
        // The button's handler is a lambda because view is still null while the layout is built;
        // it is read only on a tap, after Show has set it.
        return Ui.Column(
            Ui.Scroll(out _, sections).Flex(),
            Countdown("New tasks in", out v.resetTimeText),
            Ui.Column(Parts.Button("All quests", () => v.view.OnViewTasks(), icon: "quest")).Padding(20, 0),
            Ui.Space(12)
        ).Gap(12).With(out v.canvasGroup);
    }
}
