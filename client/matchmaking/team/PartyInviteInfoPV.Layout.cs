namespace Trailvex.Client;

[Template("ui/PartyInvite")]
public partial class PartyInviteInfoPV : ILayout<PartyInviteInfoPV>
{
    public static Element Layout(PartyInviteInfoPV v)
    {
        v.panelType = new("panels/PartyInvite");
        v.provider = new("panels/MainProvider");
        PanelPopper popper = null!;
        var share = Parts.Button("Share code", v.Copy, Look.Main, "share").Size(0, 92);
        v.shareButton = share.Object;
        var popup = RunPopup.Frame(
            RunPopup.Drawing("art/runners/tobi"),
            RunPopup.Title("Bring a friend"),
            RunPopup.Words("Whoever has this code runs with you. There is room for two."),
            Ui.Row(Ui.Make<BusyRing>().To<LoadingWheel>().As(out v.loadingCircle), Ui.Text("", Look.Title).As(out v.teamCode))
                .AlignTo(Align.Center).Gap(14).Back(Look.Well).Size(0, 92),
            Ui.Layer().With(out v.friendsView).Inactive(),
            share,
            RunPopup.QuietButton("Close", () =>
            {
                v.CancelStartingParty();
                popper.Pop();
            }));
        popper = popup.Object.AddPopper("Main");
        return popup;
    }
}
