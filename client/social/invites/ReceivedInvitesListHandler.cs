/*
 * Fetches the party invitations each time the list is enabled or shown, and gives each one a
 * pooled row. An accepted row comes back through JoinWithInvite, which hands the invitation to the
 * join panel.
 */
using Trailvex.Client.Matchmaking;
using Trailvex.Client.UI;

namespace Trailvex.Client.Social;

/// <summary>The list of party invitations from friends, fetched in one request without paging.</summary>
public class ReceivedInvitesListHandler : PlayerListViewBase, ILayout<ReceivedInvitesListHandler>
{
    /// <summary>
    /// Never assigned in this class: whoever builds the list has to set it before an invitation can
    /// be accepted.
    /// </summary>
    internal JoinTeamPV joinTeamPanel = null!;
    internal SceneObject noInvitesLabel = null!;

    public static Element Layout(ReceivedInvitesListHandler v)
    {
        var notice = Ui.Text("No invitations just now.", Look.Note.At(Align.Center)).Back(Look.Well).Size(0, 96).Inactive();
        v.noInvitesLabel = notice.Object;
        return v.Faded(v.OwnScroll(v.Rows<ReceivedInviteListItem>(), v.LoadingRows(1), notice, PullHint()));
    }

    /// <summary>Fades the list in and always refreshes it.</summary>
    public override FrameTask Show()
    {
        OnRefresh();
        return Fade(visible: true);
    }

    public override async FrameTask Refresh()
    {
        ShowLoadingWheel(true);
        noInvitesLabel.SetActive(false);
        await base.Refresh();
        // Read after the base refresh, then compared once the invitations arrive, so that an
        // outdated answer adds no rows.
        var refresh = RefreshNumber;
        try
        {
            var invites = await PartyController.Instance.ListMissionInvitesFromFriends(refresh: true);
            if (!IsCurrent(refresh))
                return;
            noInvitesLabel.SetActive(invites.Count == 0);
            foreach (var invite in invites)
                ((ReceivedInviteListItem)CreateOrUpdateFromPool()).Setup(invite);
        }
        finally
        {
            // Runs after a failed request too, so the loading rows don't stay. An overtaken
            // refresh leaves them to the newer one, which may still be waiting.
            if (IsCurrent(refresh))
                ShowLoadingWheel(false);
        }
    }

    /// <summary>Joins the party, with the list's input disabled until the attempt ends.</summary>
    public async FrameTask JoinWithInvite(MissionInvitationDetail inviteDetail)
    {
        SetTakesInput(false);
        try
        {
            await joinTeamPanel.JoinWithInvite(inviteDetail);
        }
        finally
        {
            // The list can be destroyed while the join is awaited, so input is restored only if it
            // still exists.
            if (this.Exists())
                SetTakesInput(true);
        }
    }

    protected override void OnEnable() => Show().Forget();
}
