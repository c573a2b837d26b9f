/*
 * Builds the invite popup and fills the view's fields on the way, so it has to run before
 * SetIsInParty, which uses the label, button, wheel and friends list made here.
 */
using Trailvex.Client.Social;
using Trailvex.Client.UI;

namespace Trailvex.Client.Matchmaking;

[Template("ui/PartyInvite")]
public partial class PartyInviteInfoPV : ILayout<PartyInviteInfoPV>
{
    public static Element Layout(PartyInviteInfoPV v)
    {
        v.panelType = new(MatchmakingPanels.PartyInvite);
        v.provider = new(StackName.Main.ProviderId);
        // Assigned once the popup exists; the Close handler captures the variable, not its value,
        // so it finds the popper when pressed.
        PanelPopper popper = null!;
        var share = Parts.Button("Share code", v.Copy, Look.Main, "share");
        v.shareButton = share.Object;
        var popup = Parts.Popup(
            "runners/tobi",
            Palette.Mint,
            Ui.Text("Bring a friend", Look.Title),
            Ui.Text("Whoever has this code runs with you.", Look.Body),
            Ui.Row(Ui.Make<BusyRing>().To<LoadingWheel>().As(out v.loadingCircle), Ui.Text("", Look.Title).As(out v.teamCode))
                .AlignTo(Align.Center).Gap(14).Back(Look.Well).Size(0, 92),
            Ui.Layer(Ui.Make<SendInvitesView>().As(out v.friendsView).Fill()).Size(0, 280),
            share,
            Parts.TextButton("Close", () =>
            {
                // Stops only the dots; a pending request is cancelled by the controller's
                // ViewWillDisappear.
                v.CancelStartingParty();
                popper.Pop();
            }).OnBackKey());
        popper = popup.Object.AddPopper(StackName.Main);
        return popup;
    }
}
