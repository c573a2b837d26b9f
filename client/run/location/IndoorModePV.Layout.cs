namespace Trailvex.Client;

[Template("ui/IndoorMode")]
public partial class IndoorModePV : ILayout<IndoorModePV>
{
    public static Element Layout(IndoorModePV v)
    {
        v.panelType = new("panels/IndoorMode");
        v.provider = new("panels/MainProvider");
        var popup = RunPopup.Frame(
            RunPopup.Drawing("art/runners/ketil"),
            RunPopup.Title("Run where you are"),
            RunPopup.Words("On a treadmill or round the kitchen table: here only your steps count."),
            Ui.Text("", Look.Label.At(Align.Center)).With<Element<Label>, BaselinePaceVB>(pace =>
            {
                pace.defaultPace = Assets.Get<FloatVariable>("variables/DefaultPace");
                (pace.prependText, pace.suffixText) = ("Your own pace: ", "min a mile");
                (pace.prependTextStepsMode, pace.stepsModeSuffixText) = ("Your own pace: ", "steps a minute");
            }),
            RunPopup.MainButton("Start", v.StartIndoorMission),
            RunPopup.QuietButton("Change pace", v.ChangePace),
            RunPopup.QuietButton("Not now", () => v.ClosePanelPopper.Pop()));
        v.ClosePanelPopper = popup.Object.AddPopper("Main");
        return popup;
    }
}
