/*
 * Lays out the quest hub as one scrolling column of three headed sections, with a notice for when
 * there is nothing to show. Layout hands the built elements to the view's fields, so these are
 * null until it has run. Both ways back, the top bar and the button in the notice, go through
 * BackButton to the screen's controller.
 */
using Trailvex.Client.Events;
using Trailvex.Client.Screens;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Missions;

/// <summary>The quest hub: today's tasks, the active quest lines and the completed ones.</summary>
[Template("ui/Quests")]
public class QuestCollectionPV : PanelView, ILayout<QuestCollectionPV>
{
    internal QuestLineListHandler Active = null!;
    internal QuestLineListHandler Completed = null!;
    internal DailyListHandler DailyList = null!;
    internal Label ActiveQuestsHeader = null!;
    internal Label CompletedQuestsHeader = null!;
    internal Label DailyTasksHeader = null!;

    /// <summary>Shown when all three sections are empty.</summary>
    internal SceneObject EmptyLabel = null!;

    internal PanelTypeAssetReference questCollectionPanel = new(QuestPanels.Quests);

    private QuestCollectionPVC? questCollectionPvc;

    public static Element Layout(QuestCollectionPV v)
    {
        var home = Parts.Button("To the road", v.BackButton, Look.Main, "run");
        var empty = Parts.Empty("runners/bram", "Nobody needs a hand today. Go for a run.", home).Inactive();
        // Keeps the scene object, so that the whole notice, picture and button included, can be
        // switched on and off. It starts inactive.
        v.EmptyLabel = empty.Object;
        var sections = Ui.Column(
            Parts.Heading("Today").As(out v.DailyTasksHeader),
            Ui.Make<DailyListHandler>().As(out v.DailyList).Name("Daily"),
            Parts.Heading("Under way").As(out v.ActiveQuestsHeader),
            Ui.Make<QuestLineListHandler>().As(out v.Active).Name("Active"),
            Parts.Heading("Finished").As(out v.CompletedQuestsHeader),
            Ui.Make<QuestLineListHandler>().As(out v.Completed).Name("Completed"),
            empty
        ).Padding(20, 20).Gap(18);
        return Parts.Screen(Parts.TopBar("Quests", v.BackButton), Ui.Scroll(out _, sections), Ui.Make<MainTabs>());
    }

    /// <summary>
    /// Asks the helper on every call and remembers the answer for GoBack. The result can be null.
    /// </summary>
    public async FrameTask<QuestCollectionPVC?> GetPvc() => questCollectionPvc = await PVCHelper.Instance.GetMainPVC<QuestCollectionPVC>(questCollectionPanel);

    /// <summary>
    /// A button can't wait for the task, so it is started and let go.
    /// </summary>
    public void BackButton() => GoBack().Forget();

    private async FrameTask GoBack()
    {
        // Looks the controller up only when none is remembered yet. If there is still none, the
        // press does nothing.
        if ((questCollectionPvc ?? await GetPvc()) is { } controller)
            await controller.BackButton();
    }
}
