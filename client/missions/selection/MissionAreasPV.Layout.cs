/*
 * Builds the missions screen: a top bar with the equipped gear and a filter button, two tabs, and
 * the scrolling list of cards. It also stores the widgets in the view's fields for later use. The
 * notice for an empty result shares the list's space, and the filter view is layered over the
 * whole screen.
 */
using Trailvex.Client.PlayerScreens;
using Trailvex.Client.UI;

namespace Trailvex.Client.Missions;

[Template("ui/Missions")]
public partial class MissionAreasPV : ILayout<MissionAreasPV>
{
    public static Element Layout(MissionAreasPV v)
    {
        (v.panelType, v.provider) = (new(MissionPanels.Missions), new(StackName.Main.ProviderId));
        var tabs = Parts.Tabs(v.SetTab, ("run", "Missions"), ("star", "Tutorials")).Name("Tabs");
        // Inactive objects are included, so the array has the toggles even if they aren't active
        // while the layout is being built.
        v.tabs = [.. tabs.Object.GetComponentsInChildren<Toggle>(includeInactive: true)];
        var changeFilter = Parts.Button("Change filter", v.OpenFilterView, icon: "filter");
        // Starts inactive and is kept as noResultsLabel. Its button opens the same filter view as
        // the one in the top bar.
        var noResults = Parts.Empty("enemies/fogfox", "No mission fits the filter.", changeFilter).Inactive();
        v.noResultsLabel = noResults.Object;
        var cards = Ui.Make<MissionAreasListHandler>().As(out v.MissionAreasListHandler).Name("Cards").Padding(24, 16);
        // The back action reads the controller when it is pressed, so the controller need not be
        // set while this runs. The filter view comes last to lie on top, and receives this panel
        // before it is stored.
        return Ui.Layer(
            Parts.Screen(
                Parts.TopBar(
                    "Missions",
                    () => PVCHelper.Instance.PopMain(v.controller).Forget(),
                    EquippedGear(v),
                    Parts.IconButton("filter", v.OpenFilterView, Look.QuietOnNight).Name("Filter")),
                Ui.Column(
                    Ui.Space(18),
                    Ui.Layer(tabs).Padding(24, 0),
                    Ui.Space(4),
                    Ui.Layer(Ui.Scroll(out _, cards).As(out v.scrollView), noResults).Name("List").Flex())).Name("Screen"),
            Ui.Make<MissionFilterView>().Set(view => view.missionAreasPanel = v).As(out v.filterView)
        ).Fill();
    }

    /// <summary>
    /// The row as a whole becomes the button, so a tap on either the icon or the level runs
    /// OpenInventory.
    /// </summary>
    private static Element EquippedGear(MissionAreasPV v) => Ui.Row(
            Ui.Image().As(out v.equippedGearIcon).Size(52, 52),
            Parts.ChipText().As(out v.equippedGearLevelText)
        ).AlignTo(Align.Center).Back(Look.QuietOnNight).Padding(12, 0).Gap(6).Size(0, 72).Name("EquippedGear")
        .To<AsyncButton>().Set(button => button.OnClickAsync.Add(v.OpenInventory)).Heard();
}
