/*
 * Builds the daily popup's element tree and fills the fields that the panel's other methods rely
 * on. Layout makes the three tab contents first, then the tab bar, where Tab enters each content
 * with its toggle into tabsDict. The panel later switches tabs through that dictionary, and Header
 * supplies the label that its countdown writes to.
 */
using Trailvex.Client.Datastore;
using Trailvex.Client.Missions;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;
using static Trailvex.Client.Events.DailyLoginPanelPVC;

namespace Trailvex.Client.Events;

[Template("ui/DailyPopup")]
public partial class DailyLoginPanelPV : ILayout<DailyLoginPanelPV>
{
    private const float Radius = 34;

    public static Element Layout(DailyLoginPanelPV v)
    {
        (v.panelType, v.provider) = (new(DailyPopupPanels.DailyPopup), new(StackName.Main.ProviderId));
        // OnViewTasks pushes this panel once the popup has been popped.
        v.toQuestPanel = new(QuestPanels.Quests);
        v.openPanelSoundEvent = Parts.Sound("Panel_Open");

        var (rewards, tasks, steps) = (Ui.Make<DailyLoginRewardsTab>(), Ui.Make<DailyLoginTasksTab>(), Ui.Make<DailyLoginStepsTab>());
        var (rewardsBadge, tasksBadge, stepsBadge) = (Parts.Badge(), Parts.Badge().Set(badge => badge.Show("!")).Inactive(), Parts.Badge());
        // Unlike the other two badges, this one starts inactive and gets no data binding here; the
        // tasks tab is handed its object instead.
        tasks.Component.buttonUnreadIcon = tasksBadge.Object;
        var tabBar = Ui.Row(
            Tab(v, EDailyTab.Reward, rewards.Component, "gift", "Rewards", rewardsBadge).Counts(rewardsBadge, DataPaths.daily_ClaimableDailyRewardsCount),
            Tab(v, EDailyTab.Tasks, tasks.Component, "check", "Tasks", tasksBadge),
            Tab(v, EDailyTab.Steps, steps.Component, "steps", "Steps", stepsBadge).ShowsStepsReward(stepsBadge)
        ).Back(Look.TabWell).Padding(4, 4).Gap(4).Size(0, 72).With(out ToggleGroup group);
        // The group exists only once the row is built, and by then the Tab calls among the row's
        // arguments have filled tabsDict, so the toggles can join it only here.
        foreach (var data in v.tabsDict.Values)
            data.tab.Group = group;

        // The three contents fill the same area on top of each other, so visibility and touch
        // depend on each one's canvas group.
        var sheet = Ui.Column(Ui.Layer(tabBar).Padding(16, 16), Ui.Layer(rewards.Fill(), tasks.Fill(), steps.Fill()).Flex())
            .Back(new(Palette.Paper, new Corners(0, 0, Radius, Radius))).Flex();
        var body = Ui.Column(Header(v), sheet).Fill(14, 84, 14, 84).With(out PanelMotion _);

        // The popup is opaque, so that home appears again after it. It draws its own dimmed ground.
        return Ui.Layer(
            Ui.Shape(Look.NightBar).Fill(),
            Ui.Image("art/scenes/fern-map").Fill(),
            Ui.Shape(Look.Dim).Fill(),
            Ui.Layer(body).Name("SafeArea").Fill()
        ).Fill();
    }

    private static Element Header(DailyLoginPanelPV v) => Ui.Row(
        Parts.Title("Today").Flex(),
        Parts.Icon("clock", Palette.Sun),
        Parts.ChipText().As(out v.countdownLabel),
        Ui.Space(2),
        Parts.IconButton("close", v.OnNext, Look.QuietOnColor).Name("Close").OnBackKey().As(out v.cancelButton)
    ).AlignTo(Align.Left).Back(new(Palette.PineUp, new Corners(Radius, Radius, 0, 0))).Padding(20, 0).Gap(8).Size(0, 100);

    /// <summary>
    /// Besides returning the toggle, this registers the tab in the panel and hides its content
    /// until the panel shows it.
    /// </summary>
    private static Element<Toggle> Tab(DailyLoginPanelPV v, EDailyTab tab, DailyLoginTab subview, string icon, string text, Element badge)
    {
        var nonselected = Face(Palette.InkSoft).With(out CanvasGroup nonselectedGroup);
        var selected = Face(Look.ChosenTab.Ink()).Back(Look.ChosenTab).With(out CanvasGroup selectedGroup);
        var toggle = Ui.Layer(nonselected, selected, badge.Place(Align.TopRight, 2, 14)).Back(new(Color.Clear)).Flex()
            .With(out DailyLoginTabToggler toggler).To<Toggle>().Name($"{text}Tab")
            .With<Element<Toggle>, PlaySFXOnToggle>(sound => sound.SFX = Parts.Sound("Toggle"));
        (toggler.tab, toggler.selectedObject, toggler.nonselectedObject) = (tab, selectedGroup, nonselectedGroup);
        // Both faces stay in place and differ in alpha, so the tab starts out looking unselected.
        selectedGroup.Alpha = 0;
        toggle.Component.OnValueChanged.Bind(toggler.OnToggle);
        // The panel looks tabs up by key without checking, so a new EDailyTab value needs an entry
        // here before it can be opened.
        v.tabsDict[tab] = new(subview, toggle.Component);
        (subview.canvasGroup.Alpha, subview.canvasGroup.BlocksRaycasts) = (0, false);
        return toggle;

        Element Face(Color ink) => Ui.Row(Parts.Icon(icon, ink), Ui.Text(text, Look.Label.On(ink))).AlignTo(Align.Center).Gap(8).Fill();
    }
}
