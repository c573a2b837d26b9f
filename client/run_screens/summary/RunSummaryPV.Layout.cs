/*
 * Builds the element tree of the summary screen and wires it to the view. Layout and its helpers
 * create the elements and, through out parameters, put the labels, images and handlers that the
 * code changes later into the view's fields. Those fields are null until Layout has run, so the
 * methods that fill the screen depend on it. Parts that only some runs need, such as the ad offer
 * and the overflow counter, start inactive and are switched on by other methods.
 */
using Trailvex.Client.PlayerScreens;
using Trailvex.Client.Screens;
using Trailvex.Client.Store;
using Trailvex.Client.UI;

namespace Trailvex.Client.RunScreens;

[Template("ui/RunSummary")]
public partial class RunSummaryPV : ILayout<RunSummaryPV>
{
    /// <summary>
    /// Leaves room above the sheet for the heading: the mission name takes 34 + 120 = 154 and the
    /// gear picture 14 + 160 = 174, so both end before 188. Change these sizes together.
    /// </summary>
    private const float SheetTop = 188;

    /// <summary>
    /// Tabular figures have equal widths, so the text doesn't shift when its digits change.
    /// </summary>
    private static readonly TextStyle figure = Look.Body with { Weight = FontWeight.Bold, Size = 17, TabularFigures = true };

    public static Element Layout(RunSummaryPV v)
    {
        (v.toMainPanel, v.runSummaryPanel) = (new(HomePanels.Home), new(RunScreenPanels.RunSummary));
        // Opened by OnClickJoinCommunity when the player presses the feedback button.
        v.feedbackLink = "https://feedback.trailvex.example/runs";
        v.sfxRewards = Parts.Sound("Rewards");
        v.adUnits = [(5, Ad("RunBonusShort")), (10, Ad("RunBonusMiddle")), (15, Ad("RunBonusLong"))];

        return Ui.Layer(
            Ui.Image("art/scenes/dawn-ridge").Fill(),
            Ui.Layer(
                Parts.Name("", Look.Hero.On(Palette.Paper)).As(out v.missionName).Set(name => name.MaxLines = 2).Size(320, 120).Place(Align.TopLeft, 28, -34),
                Ui.Image().As(out v.gear).Size(160, 160).Place(Align.TopRight, -24, -14),
                Ui.Column(
                    Achievement(v),
                    Figures(v).Name("Figures"),
                    Ui.Row(Ui.Text("", Look.Heading).As(out v.rewardsHeader).Flex(), Pulses(v)).AlignTo(Align.Left).Size(0, 48),
                    PulseBreakdown(v),
                    RewardList(v).Flex(),
                    AdOffer(v),
                    Ui.Row(
                        Parts.IconButton("share", v.OnClickShare).Size(100, 100),
                        Parts.MainButton("Next", v.OnNextOrDone).Size(0, 100).Flex().OnBackKey()
                    ).Gap(12),
                    Ui.Column(
                        Parts.TextButton("Tell us how it was", v.OnClickJoinCommunity).Size(0, 48),
                        Ui.Text("", Look.Small.At(Align.Center)).As(out v.connectedServerValue))
                ).Name("Sheet").Gap(14).Padding(20, 20).Back(Look.Sheet).Fill(0, SheetTop).With(out PanelMotion _)
            ).Name("SafeArea").Fill()
        ).Fill();
    }

    /// <summary>
    /// The pace and distance pair is built first because its object is kept in motionFigures, which
    /// SetRunDetails hides on a first run. Only the icons of that pair are stored, since the other
    /// icons aren't changed afterwards.
    /// </summary>
    private static Element Figures(RunSummaryPV v)
    {
        var motion = Pair(Figure("run", out v.averagePace, out v.averagePaceIcon), Figure("distance", out v.distance, out v.distanceIcon));
        v.motionFigures = motion.Object;
        return Ui.Column(
            Pair(Figure("clock", out v.time, out _), Figure("skull", out v.enemiesDefeatedText, out _).Name("Raiders")).Name("Results"),
            motion,
            Pair(Figure("star", out v.score, out _), Figure("check", out v.successPercent, out _))
        ).Gap(22).Padding(18, 22).Back(Look.Card);

        // The fixed width on the left makes the right-hand figures of the three rows start at the
        // same position.
        static Element Pair(Element left, Element right) => Ui.Row(left.Size(216, 26), right.Flex()).Gap(8);
    }

    private static Element Figure(string icon, out Label text, out Image picture) => Ui.Row(
        Parts.Icon(icon, Palette.Teal, 26).As(out picture), Parts.Name("", figure).As(out text).Flex()).AlignTo(Align.Left).Gap(12).Size(0, 26);

    /// <summary>
    /// Lays two counters for the same item on top of each other. The filled, more prominent one
    /// comes last and so covers the quiet one, but starts inactive until
    /// RenderPulseRewardOverflowTableIfNeeded finds enough pulses.
    /// </summary>
    private static Element Pulses(RunSummaryPV v)
    {
        var many = Ui.Layer(Count(Look.Main with { Radius = 24, KerbHeight = 0 }, out v.pulseCountMeterOverflow)).Fill().Inactive();
        v.pulseOverflowObject = many.Object;
        return Ui.Layer(Count(Look.Quiet with { Radius = 24, KerbHeight = 0 }, out v.pulseCountMeter), many);
    }

    /// <summary>
    /// Returns the chip and hands back its meter, which gets its item reference and label here
    /// because UpdateCount is later called on it without any further setup.
    /// </summary>
    private static Element Count(ShapeStyle look, out ItemCountMeter meter)
    {
        var chip = Parts.Chip("tokens/pulse", Ui.Text("", Look.Label with { Weight = FontWeight.Bold, TabularFigures = true }).As(out var count), look)
            .With(out meter);
        (meter.itemAssetRef, meter.countLabel) = (new("items/Pulse"), count);
        return chip;
    }

    /// <summary>
    /// Stacks the scrolling list and the card for a run without rewards in one place.
    /// SetRewardsAsync activates one and deactivates the other. The handler is given its row
    /// container, row template and experience picture here, before any row is created.
    /// </summary>
    private static Element RewardList(RunSummaryPV v)
    {
        var list = Ui.Layer(Ui.Scroll(out var rows, Ui.Column().Padding(16, 6).Back(Look.Card)).Fill()).With(out v.listHandler).Fill();
        (v.listHandler.ContentRoot, v.listHandler.template, v.listHandler.expSprite) =
            (rows, Ui.Template<RunRewardListItem>(), Assets.Get<Sprite>("art/tokens/xp"));
        v.listHandler.AreGranted = true;
        return Ui.Layer(list, NoRewards(v));
    }

    /// <summary>
    /// Starts inactive, and its label is empty, so nothing is offered until the button has been
    /// prepared. The press handler starts OnShowAdButton without waiting for it.
    /// </summary>
    private static Element AdOffer(RunSummaryPV v) => Ui.Button(
        () => v.OnShowAdButton().Forget(),
        Parts.Icon("ad", Palette.Card, 28), Ui.Text("", Look.Strong.On(Palette.Card)).As(out v.adButtonLabel)
    ).As(out v.adButton).Back(Look.Bonus).Gap(12).Size(0, 76).Inactive();

    /// <summary>
    /// Looks the name up under "ads/", so "RunBonusShort" loads "ads/RunBonusShort".
    /// </summary>
    private static AdUnit Ad(string name) => Assets.Get<AdUnit>("ads/" + name);
}
