/*
 * Builds the elements of the event screen and stores those that the rest of the class works with.
 * Both tabs lie above a loading placeholder. A press on a toggle goes through OnTabChosen to
 * SetTab, which hides the old tab and shows the new one.
 */
using Trailvex.Client.UI;

namespace Trailvex.Client.Events;

[Template("ui/Events")]
public partial class EventsPV : ILayout<EventsPV>
{
    public static Element Layout(EventsPV v)
    {
        (v.panelType, v.provider) = (new(LiveEventPanels.Events), new(StackName.Main.ProviderId));
        v.eventMilestoneUnlockedPanel = new(LiveEventPanels.EventMilestoneUnlocked);
        var (home, leaderboard) = (Ui.Make<EventPanelHomeTab>(), Ui.Make<EventPanelLeaderboardTab>());
        // SetTab indexes this array with EventsTab, so home must be element 0 and leaderboard
        // element 1. The toggles below need the same order.
        v.tabs = [home.Component, leaderboard.Component];
        var toggles = Parts.Tabs(v.OnTabChosen, ("home", "Event"), ("trophy", "Leaderboard")).As(out v.tabToggles);
        // Starts inactive; SetEvent shows it when no event is suggested.
        var noEvent = Ui.Column(Parts.Empty("runners/wren", "No event today. The next one is on its way.")).Back(new(Palette.Paper)).Padding(0, 160).Inactive();
        v.noEventMessage = noEvent.Object;
        void Close() => PVCHelper.Instance.PopMain(v.controller).Forget();

        // Each tab covers the whole screen; the toggles and the way back stay above both.
        return Ui.Layer(
            Ui.Shape(Look.NightBar).Fill(),
            Ui.Layer(
                Loading().Fill(0, EventPanelTab.SheetTop),
                home.Fill(),
                leaderboard.Fill(),
                toggles.Size(500, 72).Place(Align.Top, 0, -EventPanelTab.SheetTop - 20),
                noEvent.Fill(0, Parts.BarHeight),
                Parts.IconButton("back", Close, Look.QuietOnNight).Name("Back").OnBackKey().Place(Align.TopLeft, 20, -20)
            ).Name("SafeArea").Fill().With(out PanelMotion _)
        ).Fill();
    }

    private static Element Loading() => Ui.Column(Ui.Space(72), Parts.Placeholder(190), Parts.Placeholder(), Parts.Placeholder())
        .Back(Look.Sheet).Padding(20, 20).Gap(16);

    /// <summary>
    /// Index 0 opens home, any other the leaderboard. The setters ignore false, hence the true.
    /// </summary>
    private void OnTabChosen(int tab) => ((EventsTab)tab == EventsTab.Home ? SetHomeTab(true) : SetLeaderboardTab(true)).Forget();
}
