/*
 * Builds the sound popup and ties it to the view. Each switch and the slider report changes to a
 * method of the view, and the same controls are stored in its fields, through which the view later
 * loads and resets them. Layout therefore has to run before those fields are used.
 */
using Trailvex.Client.UI;

namespace Trailvex.Client.Screens;

[Template("ui/AudioSettings")]
public partial class AudioSettingsPV : ILayout<AudioSettingsPV>
{
    public static Element Layout(AudioSettingsPV v)
    {
        (v.panelType, v.provider) = (new(SettingsPanels.AudioSettings), new(StackName.Main.ProviderId));
        // The lambda of the Done button captures this variable, not its present null. The popper
        // needs the finished popup, so it is assigned afterwards, and a press then finds it.
        PanelPopper popper = null!;
        var popup = Parts.Popup(
            Ui.Text("Sound", Look.Title),
            Ui.Column(
                Choice("Music", v.ToggleMusic, out v.musicToggle),
                Choice("My voice", v.TogglePlayerVoice, out v.playerVoiceToggle),
                Choice("My team's voices", v.ToggleTeammateVoice, out v.teammateVoiceToggle),
                Choice("Vibration", v.ToggleVibration, out v.vibrationToggle)),
            Ui.Row(
                Parts.Icon("sound", Palette.Teal, 30),
                Parts.Slider(v.SetMasterVolume, 0, 1).As(out v.masterVolumeSlider).Name("Volume").Flex()
            ).AlignTo(Align.Left).Gap(16),
            Parts.Button("Done", () => popper.Pop(), Look.Main).OnBackKey(),
            Parts.TextButton("Back to the usual", v.ResetToDefault));
        popper = popup.Object.AddPopper(StackName.Main);
        return popup;
    }

    private static Element Choice(string text, Action<bool> onChange, out ToggleSwitch motion)
    {
        var toggle = Parts.Switch(onChange);
        motion = toggle.Object.GetComponent<ToggleSwitch>()!;
        return Ui.Row(Ui.Text(text, Look.Label).Flex(), toggle.Name(text)).AlignTo(Align.Left).Size(0, 72);
    }
}
