/*
 * Builds the pace popup and connects its controls through data store paths. The sliders and gauges
 * share one value in seconds per mile; the gauge puts the name and description of the current
 * segment on two further paths, which the readout shows. Three pairs of gauge and slider lie on
 * top of each other, for the normal, first-time and steps variants, and the view decides which
 * pair is visible. The first-time and lobby flags are store values too, and they control the texts
 * and the test button.
 */
using Trailvex.Client.Datastore;
using Trailvex.Client.Run;
using Trailvex.Client.UI;
using static Trailvex.Client.Run.PaceConfigurationController;

namespace Trailvex.Client.Screens;

[Template("ui/ManualPaceConfiguration")]
public partial class ManualPaceConfigurationPV : ILayout<ManualPaceConfigurationPV>
{
    /// <summary>
    /// These paths are the only link between the bindings made here and the view, which receives
    /// them in Layout. Both sides must use the same strings, or a control stops following the
    /// value.
    /// </summary>
    private const string IsFtuePath = "paceConfiguration.isFtue";
    private const string IsLobbyPath = "paceConfiguration.isLobby";
    private const string InputPath = "paceConfiguration.secondsPerMile";
    /// <summary>
    /// Written by the gauge and read by the label in Readout.
    /// </summary>
    private const string FeelingPath = "paceConfiguration.feeling";
    private const string ExplanationPath = "paceConfiguration.feelingInWords";

    public static Element Layout(ManualPaceConfigurationPV v)
    {
        (v.dataStoreIsFtuePaceConfigurationPath, v.dataStoreIsLobbyPaceConfigurationPath) = (IsFtuePath, IsLobbyPath);
        v.dataStoreInputSecondsPerMilePath = InputPath;
        v.defaultBaselinePaceValue = Assets.Get<FloatVariable>("variables/DefaultPace");
        v.stepsModeDisclosurePanelRef = new(WidgetPanels.StepsModeDisclosure);
        v.stepsModePermissionErrorToastRef = new(WidgetPanels.StepsPermissionToast);
        // The last bound of each gauge equals the minimum of the slider in the same position:
        // FastestBaseline, 420 and FastestStepsBaseline. Change them together, or the slider and
        // its gauge cover different ranges.
        return Parts.Popup(
            Words(
                "How do you like to run?",
                "Set the pace that feels easy. The game is built around it, and you can change it at any time.",
                isFirstTime: true),
            Words("Your baseline pace", "The pace that feels easy. Slow and fast are measured from it.", isFirstTime: false),
            Ui.Layer(
                Gauge(840, 540, FastestBaseline).As(out v.normalGauge),
                Gauge(960, 690, 420).As(out v.ftueGauge),
                Gauge(960, 720, FastestStepsBaseline).As(out v.stepsModeGauge)),
            Readout(v),
            Ui.Row(
                Parts.Icon("pace-slow", Palette.SkyDeep, 30),
                Ui.Layer(
                    Slider(FastestBaseline, out v.normalSlider),
                    Slider(420, out v.ftueSlider),
                    Slider(FastestStepsBaseline, out v.stepsModeSlider)).Flex(),
                Parts.Icon("pace-fast", Palette.CoralDeep, 30)).AlignTo(Align.Left).Gap(12),
            StepsMode(v),
            Parts.Button("Set pace", v.OnAcceptPressed, Look.Main),
            Parts.Button("Set and try it", v.OnAcceptAndTestPressed).With<Element<Button>, TwoBooleansSetActiveVB>(button =>
                (button.firstPath, button.secondPath, button.reverseLogic) = (IsFtuePath, IsLobbyPath, true)),
            Parts.TextButton("Not now", v.OnCancelPressed).OnBackKey());
    }

    /// <summary>
    /// Builds a title and text that are shown while the first-time flag equals isFirstTime. The
    /// popup holds one block for each value, so a change of the flag swaps them without a rebuild.
    /// </summary>
    private static Element Words(string title, string text, bool isFirstTime) =>
        Ui.Column(Ui.Text(title, Look.Title), Ui.Text(text, Look.Body)).Gap(8).With<Element, IsActivePathBooleanComparisonVB>(words =>
        {
            words.Path = IsFtuePath;
            words.Value = isFirstTime ? IsActivePathBooleanComparisonVB.ComparisonValue.IsTrue : IsActivePathBooleanComparisonVB.ComparisonValue.IsFalse;
        });

    /// <summary>A gauge from slow at the left to fast at the right. The bounds are in seconds per mile.</summary>
    private static Element<SegmentedTopHalfCircleGauge> Gauge(float walking, float jogging, float fastest) => Parts.Gauge(
        (Palette.Sky, new("A brisk walk", "You could sing on the way.", SlowestBaseline, walking)),
        (Palette.Sun, new("An easy jog", "You could tell a story on the way.", walking, jogging)),
        (Palette.Coral, new("A quick run", "You could say three words at a time.", jogging, fastest))).Set(gauge =>
    {
        // Fewer seconds per mile mean a faster pace, so the values fall from left to right.
        gauge.GaugeDirection = SegmentedTopHalfCircleGauge.GaugeDirectionType.HighToLow;
        (gauge.UseDataStoreToSyncGaugeValue, gauge.DataStorePath) = (true, InputPath);
        // The segment depends on the bounds as well as the pace. 600 seconds, or 10:00 per mile,
        // lies between 840 and 540 on the normal gauge and is an easy jog; on the first-time gauge
        // it is below 690 and already a quick run.
        gauge.UseDataStoreToOutputSegmentNameAndDescription = true;
        (gauge.SegmentNameDataStorePath, gauge.SegmentDescriptionDataStorePath) = (FeelingPath, ExplanationPath);
    });

    /// <summary>
    /// Both labels start empty, and the view's UpdateGaugeLabel fills them. The lower one is hidden
    /// when there is no converted pace to show.
    /// </summary>
    private static Element UnitLabels(ManualPaceConfigurationPV v) => Ui.Column(
        Ui.Text("", Look.Label.On(Palette.InkSoft)).As(out v.gaugeSuffix),
        Ui.Text("", Look.Small.On(Palette.Ink) with { Weight = FontWeight.Bold }).As(out v.ownUnitLabel)).AlignTo(Align.Left);

    /// <summary>
    /// The readout has two sources: the view's code sets the large number and its units, while the
    /// two lines below follow the paths that the gauge writes to.
    /// </summary>
    private static Element Readout(ManualPaceConfigurationPV v) => Ui.Column(
        Ui.Row(Ui.Text("", Look.Hero).As(out v.gaugeLabel), UnitLabels(v)).AlignTo(Align.Center).Gap(12).Size(0, 54),
        Ui.Text("", Look.Label.At(Align.Center)).Size(0, 27).With<Element<Label>, RichTextLabelVB>(text => text.Path = FeelingPath),
        Ui.Text("", Look.Small.At(Align.Center)).Size(0, 22).With<Element<Label>, RichTextLabelVB>(text => text.Path = ExplanationPath)).Gap(2);

    /// <summary>A pace slider, rotated by 180 degrees so that its minimum, the fastest pace, is at the right.</summary>
    private static Element Slider(float fastest, out NumericValueInputSlider input)
    {
        var slider = Parts.Slider(null, 0, 1).Set(slider => slider.Fill!.SceneObject.SetActive(false));
        slider.Transform.Rotation = 180;
        // The inner slider keeps its range of 0 to 1, and this component carries the real one,
        // from the fastest pace to SlowestBaseline, in increments of 5 seconds per mile. On the
        // first-time slider the value after 420 is 425.
        var made = slider.To<NumericValueInputSlider>().As(out input).Component;
        (made.slider, made.minimumValue, made.maximumValue) = (slider.Component, fastest, SlowestBaseline);
        (made.incrementalInputValue, made.incrementSize) = (true, 5);
        (made.useDataStoreToSyncSliderValue, made.dataStoreValuePath) = (true, InputPath);
        // Bound after the range, increment and path are set, because handling a drag depends on
        // them.
        slider.Component.OnValueChanged.Bind(made.OnDrag);
        return slider;
    }

    /// <summary>
    /// The switch only asks for steps mode. The view's handler grants it once the activity
    /// permission is there, and otherwise uses the stored switch to turn it back.
    /// </summary>
    private static Element StepsMode(ManualPaceConfigurationPV v)
    {
        var toggle = Parts.Switch(v.OnToggleStepsMode);
        v.stepsModeToggle = toggle.Object.GetComponent<ToggleSwitch>()!;
        return Ui.Row(
            Ui.Text("Count my steps instead", Look.Label).Flex(),
            Ui.Button(() => v.OnStepsInfoButton().Forget(), Ui.Layer(Parts.Icon("info", Palette.InkSoft, 30).Place(Align.Center)))
                .Size(72, 72).Heard().Name("Info"),
            toggle.Name("Switch")).AlignTo(Align.Left).Size(0, 72);
    }
}
