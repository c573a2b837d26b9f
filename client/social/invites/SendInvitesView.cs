using Trailvex.Client.Host;
using Trailvex.Client.Matchmaking;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Social;

/// <summary>The friends who are not in the player's party, each with a button to invite them.</summary>
public class SendInvitesView : FriendsView, ILayout<SendInvitesView>
{
    private static readonly ILog log = LogManager.GetLogger(nameof(SendInvitesView));

    internal ToastPanelTypeAssetReference toastRef = new(WidgetPanels.GenericToast);

    /// <summary>The party for which the list was last refreshed.</summary>
    private string? lastPartyCode;

    public static Element Layout(SendInvitesView v)
    {
        var notice = Ui.Text("No friend is left to invite. The code works for anyone.", Look.Note.At(Align.Center)).Back(Look.Well).Padding(40, 0)
            .Size(0, 96).Inactive();
        v.noFriendsView = notice.Object;
        return v.Faded(v.OwnScroll(v.Rows<SendInviteListItem>(), v.LoadingRows(2), notice, PullHint()));
    }

    /// <summary>Refreshes only for a new party, so that invited friends stay off the list.</summary>
    public override FrameTask Show()
    {
        if (PartyController.Instance.PartyCode != lastPartyCode)
        {
            lastPartyCode = PartyController.Instance.PartyCode;
            OnRefresh();
        }
        return Fade(visible: true);
    }

    public override bool IsValidEntry(PlayerRelationshipDetail relationshipDetail) =>
        PartyController.Instance.GetPartyPlayerDetail(relationshipDetail.TitlePlayerId) == null;

    /// <summary>Empties the list, so that the next <see cref="Show"/> reloads it even for the same party.</summary>
    public override void DespawnAll()
    {
        base.DespawnAll();
        noFriendsView.SetActive(false);
        lastPartyCode = null;
    }

    public async FrameTask SendInvite(PlayerListItem item)
    {
        var (playerId, name) = (item.PlayerId, item.RelationshipDetail.DisplayName ?? "");
        item.SceneObject.SetActive(false);
        try
        {
            await DownstreamController.Instance.SendAndWaitForResponse<SuccessVoid>(new InviteFriendToMissionCommand(playerId));
        }
        catch (RequestErrorException e) when (e.InnerException is OperationCanceledException && !PartyController.Instance.IsInParty)
        {
            log.Info($"The party was left before the invitation of {name} was answered.");
            return;
        }
        catch (Exception e)
        {
            if (item.Shows(playerId))
                item.SceneObject.SetActive(true);
            log.Error($"Failed to send invite command to: {name}\r\n{e}");
            return;
        }

        if (item.Shows(playerId))
            Despawn(item);
        var toast = await PVCHelper.Instance.GetToastPVC<GenericToastPVC>(await toastRef.LoadCached());
        toast!.SetMessage($"Invited {Label.Escape(name)}!");
        await ToastController.Instance.TryPushAndWaitForToastAsync(toastRef);
    }
}
