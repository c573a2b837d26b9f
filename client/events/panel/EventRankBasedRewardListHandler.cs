using Trailvex.Client.UI;

namespace Trailvex.Client.Events;

/// <summary>The rank rewards of a tournament in one block, with one button that claims them after the event's end.</summary>
public class EventRankBasedRewardListHandler : ListHandler, ILayout<EventRankBasedRewardListHandler>
{
    private const int ClaimedColorIndex = 3;

    internal Button claimRankRewardsButton = null!;
    internal Label claimNote = null!;
    internal Image bg = null!;
    internal SceneObject claimedCheckmark = null!;
    internal SceneObject claimableBlip = null!;

    private GameEventDetail eventDetail = null!;
    private GameEventLeaderboardEntryDetail? currentPlayer;

    public bool HasClaimableReward => Rows.Any(row => row.IsClaimableFor(currentPlayer));

    private IEnumerable<EventRankBasedRewardListItem> Rows => AllEntries.Cast<EventRankBasedRewardListItem>();

    public static Element Layout(EventRankBasedRewardListHandler v)
    {
        var rows = Ui.Column();
        v.FillWith<EventRankBasedRewardListItem>(rows);
        return Ui.Layer(
            Ui.Shape(new(Palette.SandEdge, 22)).Fill(),
            Ui.Image().As(out v.bg).Set(image => image.Corners = 19).Fill(3, 3, 3, 3),
            Ui.Column(
                Ui.Row(
                    Parts.Texts(Parts.Heading("Rank rewards"), Ui.Text("Yours to claim when the event is over.", Look.Small).As(out v.claimNote)).Flex(),
                    ClaimControl.Layout(v.OnClaimButton, out v.claimRankRewardsButton, out v.claimableBlip, out v.claimedCheckmark)
                ).AlignTo(Align.Left).Gap(12),
                rows
            ).Padding(18, 18).Gap(12));
    }

    /// <param name="currentPlayer">Null while the player's rank is unknown: nothing is claimable then. A rank from before the event's end is ignored.</param>
    public void Setup(GameEventDetail eventDetail, GameEventLeaderboardEntryDetail? currentPlayer)
    {
        var isFinished = EventsController.IsEventFinished(eventDetail);
        (this.eventDetail, this.currentPlayer) = (eventDetail, isFinished ? currentPlayer : null);
        claimNote.SceneObject.SetActive(!isFinished);
    }

    public FrameTask CreateOrUpdateFromPool(GameEventRankBasedRewardDetail detail, string rewardEntryId, string eventContextId) =>
        ((EventRankBasedRewardListItem)CreateOrUpdateFromPool()).SetupAsync(eventDetail, detail, rewardEntryId, eventContextId);

    /// <summary>The block looks claimed once the player has had everything that the rank earns.</summary>
    public void UpdateButtonState()
    {
        var isClaimable = HasClaimableReward;
        var isClaimed = !isClaimable && Rows.Any(row => row.IsClaimed);
        bg.Color = isClaimed ? EventsController.Instance.altColors[ClaimedColorIndex] : Palette.Card;
        claimedCheckmark.SetActive(isClaimed);
        claimRankRewardsButton.SceneObject.SetActive(!isClaimed);
        claimRankRewardsButton.Interactable = isClaimable;
        claimableBlip.SetActive(isClaimable);
    }

    public void OnClaimButton() => ClaimRewards().Forget();

    /// <summary>One reward after the other. A refused one is skipped and stays claimable.</summary>
    public async FrameTask ClaimRewards()
    {
        foreach (var row in Rows.Where(row => row.IsClaimableFor(currentPlayer)).ToList())
            await row.ClaimRewards();
    }
}
