/*
 * Builds the pause screen: a scrolling list of skills between the leave button at the top and the
 * resume button at the bottom. The list is empty until RunPausedPV.SetPlayerSkills fills it. The
 * back key is bound to Resume, so it never leaves the mission.
 */
using Trailvex.Client.PlayerScreens;
using Trailvex.Client.UI;

namespace Trailvex.Client.RunScreens;

[Template("ui/RunPaused")]
public partial class RunPausedPV : ILayout<RunPausedPV>
{
    /// <summary>
    /// At 72 percent opacity it darkens the picture behind the text but leaves it visible; it has
    /// to come after the picture in the layer to cover it.
    /// </summary>
    private static readonly ShapeStyle veil = new(Palette.Night.WithAlpha(0.72f));

    public static Element Layout(RunPausedPV v)
    {
        // RunPausedPV.LoadAsync finds the controller by this panel type, so it must be set before
        // loading.
        v.pausedPanel = Assets.Get<PanelType>(RunScreenPanels.RunPaused);
        var rows = Ui.Column().Gap(12).With(out v.SkillList);
        v.SkillList.FillWith<SkillListItem>(rows);
        // Far from Resume and from the pause button, so that no tap by habit ends a mission.
        var leave = Parts.Button("Leave mission", v.OnLeaveMission, Look.QuietOnNight).As(out v.LeaveMission).Size(230, 72).Place(Align.TopRight);
        return Ui.Layer(
            Ui.Image("art/scenes/night-pines").Fill(),
            Ui.Shape(veil).Fill(),
            Ui.Column(
                Ui.Layer(leave).Size(0, 88),
                Ui.Text("Paused", Look.Hero.On(Palette.Paper).At(Align.Center) with { Size = 60 }),
                Ui.Text("The run clock keeps going", Look.Label.On(Palette.Mist).At(Align.Center)),
                Ui.Space(20),
                Ui.Scroll(out _, rows).Flex(),
                Ui.Space(12),
                Parts.MainButton("Resume", v.OnExit, "play").Size(0, 116).OnBackKey()
            ).Gap(14).Name("SafeArea").Fill(20, 20, 20, 64).With(out PanelMotion _)
        ).Fill();
    }
}
