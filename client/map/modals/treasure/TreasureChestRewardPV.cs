/*
 * Offers a chest's rewards in a fixed number of slots and records the one the player taps. Layout
 * makes the slots once. Initialize clears the last answer, binds the options to the slots and
 * opens the question; a tapped slot then calls OnClick with its reward id. LastResult and
 * LastRewardId together form the answer that TreasureChestRewardPVC returns.
 */
using Trailvex.Client.UI;
using Trailvex.Client.Utility;
using static Trailvex.Client.Map.TreasureChestRewardPVC;

namespace Trailvex.Client.Map;

/// <summary>An open chest with its rewards. A tap on one is the choice.</summary>
[Template("ui/TreasureChest")]
public class TreasureChestRewardPV : AbstractGenericModalPopupPV<TreasureChestRewardPVC, TreasureChestRewardPV>, ILayout<TreasureChestRewardPV>
{
    private static readonly ILog log = LogManager.GetLogger(nameof(TreasureChestRewardPV));

    internal AnsweredPopup popup = null!;
    internal Label titleLabel = null!;
    internal TreasureChoiceItem[] choiceItems = [];
    internal SoundEvent treasureOpen = Parts.Sound("Chest_Open");
    internal SoundEvent pickupCoins = Parts.Sound("Coins");
    internal SoundEvent pickupExp = Parts.Sound("Experience_Pickup");
    internal SoundEvent pickupPulse = Parts.Sound("Pulse");
    internal SoundEvent pickupSparks = Parts.Sound("Sparks");

    /// <summary>
    /// Kept so that PlaySfx can find the tapped reward by its id; null until Initialize has run.
    /// </summary>
    private MapTreasurePlatformNodeDetail detail = null!;

    public ETreasureRewardResult LastResult { get; private set; }
    public string? LastRewardId { get; private set; }

    public static Element Layout(TreasureChestRewardPV v)
    {
        // Numbers start at 1 in the names but at 0 in the array, so choiceItems[0] is Choice1.
        var slots = Enumerable.Range(1, MapNode_Platform_Treasure.NumberOfChoices)
            .Select(number => Ui.Make<TreasureChoiceItem>().Name($"Choice{number}")).ToArray();
        v.choiceItems = [.. slots.Select(slot => slot.Component)];
        return MapParts.Popup(
            MapParts.Header("gold", 270, Ui.Image("art/map/chest-open").Size(230, 230).Place(Align.Bottom, 0, 18)),
            out v.popup,
            Ui.Text("", Look.Title.At(Align.Center)).As(out v.titleLabel),
            Ui.Row(slots).AlignTo(Align.Center).Gap(12),
            Parts.TextButton("Later", v.OnCancelPressed).OnBackKey());
    }

    /// <summary>Options beyond the slots are not offered; a slot without an option is hidden.</summary>
    public void Initialize(MapTreasurePlatformNodeDetail detail)
    {
        (LastResult, LastRewardId, this.detail) = (ETreasureRewardResult.None, null, detail);
        titleLabel.Text = detail.RewardOptions.Count > 0 ? "Choose one" : "It's empty";
        // With two options, the slots at 0 and 1 are shown and any from 2 on are hidden. An empty
        // chest hides them all.
        for (var i = 0; i < choiceItems.Length; i++)
            choiceItems[i].SceneObject.SetActive(i < detail.RewardOptions.Count);
        // Zip stops at the shorter side, which leaves out surplus options and unused slots alike.
        // Slots are filled in the order in which RewardOptions lists its entries.
        foreach (var (slot, (id, reward)) in choiceItems.Zip(detail.RewardOptions))
            slot.Initialize(this, id, reward);
        popup.Ask();
    }

    public void OnClick(string rewardId)
    {
        LastRewardId = rewardId;
        PlaySfx(rewardId);
        LastResult = ETreasureRewardResult.Selected;
        WWiseHelper.PostEventWithoutCallback(treasureOpen);
        // By now the id and the result are both stored, so the answer is complete before
        // OnFinished ends the popup.
        popup.MarkAnswered();
        OnFinished();
    }

    public void PlaySfx(string rewardId)
    {
        // An id that is not among the options is looked up as null instead of throwing. A false
        // return just logs a warning, so a reward without a sound can still be chosen.
        if (!MapRewards.TryPlayPickup(detail.RewardOptions.GetValueOrDefault(rewardId), pickupCoins, pickupExp, pickupPulse, pickupSparks))
            log.Warn($"{nameof(TreasureChestRewardPV)}.{nameof(PlaySfx)}: no sfx for reward {rewardId}");
    }

    public void OnCancelPressed()
    {
        LastResult = ETreasureRewardResult.Cancelled;
        OnCancelled();
    }

    public override void OnShowPopup() => log.Info("TreasureChestRewardPV.OnShowPopup: showing choose treasure modal");

    public override void OnHidePopup() => log.Info("TreasureChestRewardPV.OnHidePopup: hiding choose treasure modal");
}
