/*
 * Builds the battle screen's element tree and fills the view's fields with the labels, toggles and
 * objects that the rest of the class works on. Layout first loads the assets and panel references,
 * then composes the parts, which store their controls in the view as they are built. OnEnable
 * reads several of these fields, so Layout has to run before it. The position constants are
 * distances from the top left corner, and At turns them into placements.
 */
using System.Numerics;
using Trailvex.Client.Run;
using Trailvex.Client.Store;
using Trailvex.Client.UI;

namespace Trailvex.Client.RunScreens;

[Template("ui/Battle")]
public partial class ActiveRunBattlePV : ILayout<ActiveRunBattlePV>
{
    // The middle part: three rows, each as high as its pace band.
    private const float RowsTop = 488;
    private const float RowHeight = 108;
    private const float RowGap = 12;
    /// <summary>
    /// 3 * 108 + 2 * 12 = 348, so the middle part ends at 488 + 348 = 836, just above the line of
    /// captions that Pace places at 846.
    /// </summary>
    private const float RowsHeight = 3 * RowHeight + 2 * RowGap;
    private const float BandsLeft = 24;
    private const float BandWidth = 60;
    private const float RowsLeft = 124;
    private const float RowsWidth = 392;

    private static readonly TextStyle paceText = Look.Display.On(Palette.Paper);
    private static readonly TextStyle distanceText = Look.Hero.On(Palette.Paper).At(Align.Right) with { Size = 32 };
    private static readonly TextStyle liveText = Look.Strong.On(Palette.Paper) with { TabularFigures = true };
    private static readonly TextStyle caption = Look.Cap.On(Palette.Mist);

    public static Element Layout(ActiveRunBattlePV v)
    {
        v.mainProvider = Assets.Get<PanelViewControllerProvider>(StackName.Main.ProviderId);
        v.activeBattleRunPanel = Assets.Get<PanelType>(RunScreenPanels.Battle);
        v.SkipTutorialPanel = new(TutorialPanels.SkipTutorial);
        v.RunPausedPanel = new(RunScreenPanels.RunPaused);
        v.skipDisabledAfterTutorial = Assets.Get<Tutorial>("tutorials/FirstRun");
        v.FastPaceVariable = PaceOf("FastPace");
        v.SlowPaceVariable = PaceOf("SlowPace");

        var screen = Ui.Layer(
            Ui.Shape(Look.NightBar).Fill(),
            Ui.Image("art/scenes/night-pines").Fill(),
            Ui.Layer(
                Ui.Shape(new(Palette.Night, new Corners(32, 32, 0, 0))).Fill(0, 468),
                ObjectivePart(v),
                TopControls(v),
                Bands(v),
                PaceRows(),
                SkillTabPart(v),
                TeamTabPart(v),
                CheckpointTabPart(v),
                Pace(v),
                Team(v),
                Tabs(v),
                DebugPart(v)
            ).Name("SafeArea").Fill()
        ).Fill();
        // The pusher is attached to the finished screen's object, so this step has to follow the
        // building of the tree. OnInfoButtonAsync pushes the mission info through it.
        v.InfoPanelPusher = screen.Object.AddPusher(StackName.Main, RunScreenPanels.MissionInfo);
        return screen;
    }

    private static Element TopControls(ActiveRunBattlePV v)
    {
        var info = Parts.IconButton("info", v.OnInfoButton, Look.QuietOnNight);
        var skip = Ui.Button(v.SkipTutorial, Ui.Text("Skip", Look.Strong.On(Palette.Paper))).Back(Look.QuietOnNight).Size(72, 72);
        (v.InfoButton, v.SkipButton) = (info.Object, skip.Object);
        var clock = Ui.Row(Parts.Icon("clock", Palette.Sun, 30), Ui.Text("", Look.Title.On(Palette.Paper)).As(out v.TimeRemaining))
            .AlignTo(Align.Center).Gap(12).Padding(20, 0).Back(new(Palette.Pine, 30)).Size(0, 60);
        // The flexible middle gets what the three buttons and three gaps leave: 500 - 3 * 72 - 3 *
        // 12 = 248. The clock is centred in that space, not on the screen.
        return Ui.Row(
            Parts.IconButton("pause", v.OnPauseRun, Look.Main).Size(72, 72),
            skip,
            Ui.Layer(clock.Place(Align.Center)).Size(0, 72).Flex(),
            info.Size(72, 72)
        ).Gap(12).Size(500, 72).Place(Align.Top, 0, -20);
    }

    /// <summary>Invisible rectangles for tutorials to highlight: each covers a pace band and the skill beside it.</summary>
    private static Element PaceRows()
    {
        // 124 + 392 - 24 = 492, from the left edge of the bands to the right edge of the tab
        // contents.
        const float Width = RowsLeft + RowsWidth - BandsLeft;
        string[] names = ["Fast", "Baseline", "Slow"];
        // Offsets are relative to the Paces layer: the rows start at 0, 120 and 240, which is 488,
        // 608 and 728 from the top of the safe area.
        var rows = names.Select((name, i) => At(Ui.Layer().Name(name), 0, i * (RowHeight + RowGap), Width, RowHeight));
        return At(Ui.Layer([.. rows]).Name("Paces"), BandsLeft, RowsTop, Width, RowsHeight);
    }

    private static Element Pace(ActiveRunBattlePV v) => Ui.Layer(
        Ui.Row(
            Ui.Text("PACE", caption),
            Ui.Text("STEPS MODE", Look.Cap.On(Palette.Mint)).With<Element, CanvasGroup>(banner => v.StepsModeBanner = banner),
            Ui.Space(),
            Ui.Text("NOW", caption),
            Ui.Text("", liveText).As(out v.CurrentSpeed),
            Ui.Space(8),
            Ui.Text("TIME", caption),
            Ui.Text("", liveText).As(out v.Time)
        ).AlignTo(Align.Left).Gap(8).Size(492, 34).Place(Align.TopLeft, 24, -846),
        Ui.Text("", paceText).As(out v.PersonalPace).Place(Align.TopLeft, 20, -884),
        Ui.Text("", distanceText).As(out v.Distance).Place(Align.TopRight, -24, -884)
    ).Fill();

    private static Element Tabs(ActiveRunBattlePV v)
    {
        // The pieces stand in another order than the tab indexes: piece 1 is the checkpoint with
        // tab index 2, and piece 2 is the team with tab index 1. The switch and the toggles
        // assigned below must both follow the order of the labels.
        var section = Parts.TabsOnNight(
            piece => v.OnTabChosen(piece switch { 0 => SkillTab, 1 => CollectionTab, _ => TeamTab }),
            ("bolt", "Skills"), ("pin", "Checkpoint"), ("friends", "Team"));
        var pieces = section.Object.GetComponentsInChildren<Toggle>(includeInactive: true);
        (v.SkillToggle, v.CollectionToggle, v.TeamToggle) = (pieces[0], pieces[1], pieces[2]);
        // Matches the initial false of ShouldShowCollectionTabInPlaceOfSkill.
        // OnShouldShowCollectionTab later swaps this toggle with the skill toggle.
        v.CollectionToggle.SceneObject.SetActive(false);
        v.TabSection = section.Object;
        return section.Size(492, 72).Place(Align.TopLeft, 24, -1082);
    }

    private static Element CheckpointTabPart(ActiveRunBattlePV v)
    {
        // The range 0 to 1 fits the Progress value that TrySetDistanceRemaining assigns. The
        // slider only displays, so it takes no input and has no transition that could change its
        // look.
        var slider = Ui.Slider(null, 0, 1).As(out v.DistanceRemainingSlider);
        slider.Component.Interactable = false;
        slider.Component.Transition = SelectableTransition.None;
        ShowAsBar(slider, Palette.Sun, 34);
        return Tab(v, CollectionTab, Ui.Column(
            Ui.Row(
                Ui.Image().As(out v.DistanceGoalIcon).Back(new(Palette.Night, 16)).Padding(14, 14).Size(88, 88),
                Ui.Column(Ui.Text("NEXT", caption), Parts.Name("", Look.Hero.On(Palette.Paper) with { Size = 30 }).As(out v.NextCheckpointLabel)).Gap(4).Flex()
            ).AlignTo(Align.Left).Gap(16),
            slider,
            Ui.Text("", Look.Hero.On(Palette.Paper).At(Align.Right) with { Size = 46 }).As(out v.DistanceRemainingLabel)
        ).Gap(24).Padding(24, 24).Back(Look.DarkCard).Fill());
    }

    private static Element DebugPart(ActiveRunBattlePV v)
    {
        var fast = Parts.SmallButton("Run fast", () => Do(v.SimulateFastSpeed), Look.QuietOnNight);
        var slow = Parts.SmallButton("Run slowly", () => Do(v.SimulateBaselineSpeed), Look.QuietOnNight);
        (v.FastButton, v.SlowButton) = (fast.Object, slow.Object);
        var display = Ui.Column(Ui.Text("", Look.Small.On(Palette.Mist)).As(out v.ConnectedServerValue), Ui.Row(fast.Flex(), slow.Flex()).Gap(12))
            .Gap(8).Padding(16, 10).Back(Look.NightCard).Size(492, 0).Place(Align.Top, 0, -196).Inactive();
        v.DebugDisplay = display.Object;
        return display;

        // The small buttons get a handler that returns a FrameTask, so this runs the synchronous
        // action at once and returns a completed task.
        static FrameTask Do(Action action)
        {
            action();
            return FrameTask.CompletedTask;
        }
    }

    /// <summary>Wraps a tab's content in the area beside the pace bands. Only the skill tab starts visible.</summary>
    private static Element Tab(ActiveRunBattlePV v, int index, Element content)
    {
        // The first tab to be built allocates the array, so the order in which the tabs are built
        // doesn't matter. Three slots cover the indexes 0 to 2, and SetTab needs the slots it
        // fades between to be filled.
        if (v.tabs.Length == 0)
            v.tabs = new CanvasGroup[3];
        var tab = At(Ui.Layer(content), RowsLeft, RowsTop, RowsWidth, RowsHeight).With(out CanvasGroup group);
        // The visible tab must agree with currentTab, which starts at 0, or the first SetTab would
        // fade out the wrong one. The hidden tabs also stop blocking touches, because all tabs
        // share one rectangle.
        v.tabs[index] = group;
        (group.Alpha, group.BlocksRaycasts) = index == SkillTab ? (1, true) : (0, false);
        return tab;
    }

    /// <summary>Styles a slider as a progress bar without a knob.</summary>
    private static void ShowAsBar(Element<Slider> slider, Color color, float height)
    {
        slider.Size(0, height);
        // The child names Way, Knob, Track and Fill must match those the slider is built with,
        // since the results are used without a null check.
        var way = slider.Transform.Find("Way")!;
        (way.OffsetMin, way.OffsetMax) = (Vector2.Zero, Vector2.Zero);
        way.Find("Knob")!.SceneObject.SetActive(false);
        var track = way.Find("Track")!;
        track.SizeDelta = new(0, height);
        track.GetComponent<Shape>()!.Style = new(Palette.Night, height / 2);
        track.Find("Fill")!.GetComponent<Shape>()!.Style = new(color, height / 2);
    }

    private static FloatReference PaceOf(string variable) => new() { Variable = Assets.Get<FloatVariable>("variables/" + variable) };

    /// <summary>
    /// Callers count downwards from the top, while Place counts upwards, hence the minus: a top of
    /// 488 is placed at -488.
    /// </summary>
    private static E At<E>(E element, float x, float top, float width, float height) where E : Element =>
        element.Size(width, height).Place(Align.TopLeft, x, -top);
}
