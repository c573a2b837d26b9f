/*
 * Lays out a team slot as a dark card with a colour strip at its left edge and the skill icon at
 * the end of its row. Layout fills the fields that the base class and the skill display use,
 * including the controls which a run keeps inactive. It has to assign all of them before Fill,
 * Empty or Set is called.
 */
using Trailvex.Client.Matchmaking;
using Trailvex.Client.UI;

namespace Trailvex.Client.RunScreens;

public partial class RunningPlayerListItem_SkillDisplay : ILayout<RunningPlayerListItem_SkillDisplay>
{
    private static readonly TextStyle name = Look.Heading.On(Palette.Paper);
    private static readonly TextStyle note = Look.Label.On(Palette.Mist);

    public static Element Layout(RunningPlayerListItem_SkillDisplay v)
    {
        // Set first, because the strip below takes its starting colour from it, and Set and
        // OnDisable return to it.
        v.inactiveGray = Palette.PineLight;
        var level = Ui.Text("", note).As(out v.Level);
        var health = Ui.Row(Parts.Icon("heart", Palette.Mint, 22), Ui.Text("", note).As(out v.GearHealthValue)).AlignTo(Align.Left).Gap(6);
        var tint = Ui.Shape(new(v.inactiveGray, new Corners(22, 0, 0, 22))).Size(12, 108).Place(Align.Left);
        var icon = Ui.Make<TeammateSkillIcon>().As(out v.skillIcon).Size(64, 64);
        // The wrapper lets Fill and Empty switch the whole icon on and off, while the icon fades
        // itself through its own canvas group.
        var overlay = Ui.Layer(icon).Size(64, 64);
        (v.LevelContainer, v.GearHealthContainer, v.skillOverlay, v.tint) = (level.Object, health.Object, overlay.Object, tint.Component);
        var card = Ui.Row(
            Ui.Image().As(out v.Portrait).Size(76, 76),
            Ui.Column(
                Parts.Name("", name).As(out v.Name),
                Ui.Row(Ui.Text("", note).As(out v.Playstyle), level, health).AlignTo(Align.Left).Gap(12)
            ).Gap(4).Flex(),
            overlay
        ).AlignTo(Align.Left).Gap(12).Padding(20, 0).Back(Look.DarkCard).Fill();
        v.BorderBackground = card.Object;
        return Ui.Layer(card, tint, Unused(v)).Size(0, 108);
    }

    /// <summary>Inactive objects for the base class's lobby controls (invite, change gear, profile), which a run doesn't use.</summary>
    private static Element Unused(RunningPlayerListItem v)
    {
        // Made outside the layer because SearchingWheel takes its transform.
        var wheel = Ui.Layer();
        v.SearchingWheel = wheel.Transform;
        return Ui.Layer(
            wheel, Ui.Text("", note).As(out v.InviteStatus), Ui.Image().As(out v.ReadyStatusBackground),
            Ui.Button(null).As(out v.Invite), Ui.Button(null).As(out v.ChangeGear), Ui.Button(null).As(out v.ViewProfile)
        ).Inactive();
    }
}
