/*
 * Builds the visuals of one slot as two layers of the same size: a dashed free place and a
 * player's card. Layout also stores the created parts in the item's fields, so it has to run
 * before Fill, Empty or AllowInviteAction touch them. Those methods then switch parts on and off
 * instead of building them again, and clicks go back to the item's own handlers.
 */
using Trailvex.Client.UI;

namespace Trailvex.Client.Matchmaking;

public partial class RunningPlayerListItem : ILayout<RunningPlayerListItem>
{
    private const float Width = 164;
    private const float Height = 318;
    private const float Border = 5;

    private static readonly ShapeStyle freePlace = new(Palette.PineUp, 24, Palette.Mist, 3, BorderDash: 7);
    private static readonly ShapeStyle card = new(Palette.Card, 24);
    /// <summary>
    /// The fill is clear so that the card shows through. ChangeReadyStatus replaces the border
    /// colour on a copy, so this shared style stays unchanged.
    /// </summary>
    private static readonly ShapeStyle frame = new(Color.Clear, 24, Palette.Card, Border);

    public static Element Layout(RunningPlayerListItem v)
    {
        var place = Ui.Layer(FreePlace(v), Card(v)).Size(Width, Height);
        v.PartyInvitePanelPusher = place.Object.AddPusher(StackName.Main, MatchmakingPanels.PartyInvite);
        return place;
    }

    private static Element FreePlace(RunningPlayerListItem v)
    {
        var wheel = Parts.Arc(Palette.Paper, 0.7f, 7).Size(56, 56).To<LoadingWheel>().Set(wheel => wheel.Wheel = wheel.Transform).Inactive();
        v.SearchingWheel = wheel.Transform;
        return Ui.Column(
            Ui.Button(v.OnClickInvite, Parts.Icon("plus", Palette.Ink, 44)).Back(Look.Main with { Radius = 42 }).Size(84, 84).As(out v.Invite),
            wheel,
            Ui.Text("", Look.Label.On(Palette.Paper) with { Size = 18 }).As(out v.InviteStatus)
        ).AlignTo(Align.Center).Gap(14).Back(freePlace).Fill();
    }

    private static Element Card(RunningPlayerListItem v)
    {
        var portrait = Ui.Button(
            v.OnClickProfile,
            Ui.Layer(
                Ui.Image().Set(ground => ground.Corners = 0).As(out v.PortraitGround).Fill(),
                Ui.Image().As(out v.Portrait).Fill(20, 22, 20, 10))
        ).Size(0, 138).As(out v.ViewProfile);
        // Without a transition, the portrait keeps its look when the button's Interactable is
        // switched.
        portrait.Component.Transition = SelectableTransition.None;

        var health = Ui.Row(Parts.Icon("heart", Palette.Teal, 22), Ui.Text("", Look.Strong).As(out v.GearHealthValue)).AlignTo(Align.Center).Gap(6);
        v.GearHealthContainer = health.Object;
        var level = Ui.Text("", Look.Cap.On(Palette.Paper)).Back(new(Palette.Night, 12)).Padding(9, 5).As(out v.Level).Place(Align.TopLeft, 8, -8);
        v.LevelContainer = level.Object;
        var ready = Ui.Row(Parts.Icon("check", Palette.Ink, 20), Ui.Text("READY", Look.Cap.On(Palette.Ink))).AlignTo(Align.Center).Gap(6)
            .To<Image>().Set(ground => (ground.Color, ground.Corners) = (Palette.Mint, 0)).As(out v.ReadyStatusBackground).Size(0, 44);
        // The portrait, Change button and ready strip take 138 + 72 + 44 = 254 of the 318 in
        // height when they are all shown, which leaves 64 for the flexible middle.
        var content = Ui.Column(
            portrait,
            Ui.Column(
                Parts.Name("", Look.Label.At(Align.Center)).Set(name => name.AutoSize = new(15, 21)).As(out v.Name),
                Ui.Row(Ui.Image().As(out v.RoleIcon).Size(20, 20), Ui.Text("", Look.Small).As(out v.Playstyle)).AlignTo(Align.Center).Gap(5),
                health
            ).Gap(4).Padding(14, 8).Flex(),
            Ui.Button(v.OpenGearInventory, Parts.Icon("refresh", Palette.Ink, 24), Ui.Text("Change", Look.Label with { Weight = FontWeight.Bold }))
                .Back(Look.Well).Gap(8).As(out v.ChangeGear).Size(0, 72),
            ready);
        // The frame covers the whole card, so as a raycast target it would take the clicks meant
        // for the portrait and the Change button.
        var edge = Ui.Shape(frame).Set(shape => shape.RaycastTarget = false).As(out v.Frame).Fill();
        // The class name is needed because the local variable card hides the style of the same
        // name.
        var card = Ui.Layer(content, edge, level).Back(RunningPlayerListItem.card).Clip().Fill();
        // Holds the whole card, not just a border: hiding this object hides the content, frame and
        // level together.
        v.BorderBackground = card.Object;
        return card;
    }
}
