/*
 * Switches the invite screen between waiting for a party and showing its code and friends. The
 * controller calls SetIsInParty, which sets the flag that the dots routine polls, and after a new
 * party has started also SetTeamCode. The Close button goes through CancelStartingParty, which
 * stops the routine while the flag is still false.
 */
using Trailvex.Client.Social;
using Trailvex.Client.UI;

namespace Trailvex.Client.Matchmaking;

/// <summary>The invite screen: the party code, and the friends to invite.</summary>
public partial class PartyInviteInfoPV : PanelViewSelfController<PartyInviteInfoPVC>
{
    private const string Connecting = "Connecting.";

    internal Label teamCode = null!;
    internal SceneObject shareButton = null!;
    internal LoadingWheel loadingCircle = null!;
    internal SendInvitesView friendsView = null!;

    private bool isInParty;

    public void SetIsInParty(bool isInParty)
    {
        // Set before the label is written: the routine checks the flag after each delay and then
        // ends without overwriting the code.
        this.isInParty = isInParty;
        if (isInParty)
        {
            friendsView.Show().Forget();
            teamCode.Text = PartyController.Instance.PartyCode ?? "";
        }
        else
        {
            friendsView.DespawnAll();
            StartPartyTeamCodeLoadingRoutine();
        }
        shareButton.SetActive(isInParty);
        ShowWheel(!isInParty);
    }

    public void SetTeamCode(string? code) => teamCode.Text = $"Code: {code}";

    public void StartPartyTeamCodeLoadingRoutine() => StartRoutine(PartyTeamCodeLoadingRoutine);

    /// <summary>Animates the dots of "Connecting..." until the party exists.</summary>
    public async FrameTask PartyTeamCodeLoadingRoutine(CancellationToken cancellationToken)
    {
        // With i = 0, 1 and 2 the label has one, two and three dots, for 1, 1 and 2 seconds; i = 3
        // starts again at one.
        for (var i = 0; !isInParty; i++)
        {
            teamCode.Text = i % 3 == 0 ? Connecting : teamCode.Text + ".";
            await FrameTask.Delay(i % 3 == 2 ? 2000 : 1000, token: cancellationToken);
        }
    }

    /// <summary>Stops the "Connecting..." animation. It does not cancel the request.</summary>
    public void CancelStartingParty() => StopAllRoutines();

    public void Copy() => controller.Copy();

    private void ShowWheel(bool visible)
    {
        loadingCircle.SceneObject.SetActive(visible);
        loadingCircle.Playing = visible;
    }
}
