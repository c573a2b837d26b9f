/*
 * Tells the player how far away a chest is and which rewards it offers. Layout builds the popup
 * and fills the fields that Setup writes to, so it has to run first. Setup sets the distance, the
 * rewards and the hint, then opens the question. Close and the back key store Cancelled and end
 * the popup.
 */
using Trailvex.Client.PlayerScreens;
using Trailvex.Client.UI;
using static Trailvex.Client.Map.TreasureTooFarPVC;

namespace Trailvex.Client.Map;

/// <summary>The distance to a chest, and the rewards to choose from there.</summary>
[Template("ui/TreasureTooFar")]
public class TreasureTooFarPV : AbstractGenericModalPopupPV<TreasureTooFarPVC, TreasureTooFarPV>, ILayout<TreasureTooFarPV>
{
    private const string distancePrefix = "Distance to target:";
    private const string distanceSuffix = "mi";
    private const string tooFarAway = "You’re not there yet! You need to arrive at this spot to be able to open the treasure.";
    private const string notOnPathYet = "Not on the path to this treasure chest.";

    private static readonly ILog log = LogManager.GetLogger(nameof(TreasureTooFarPV));

    internal AnsweredPopup popup = null!;
    internal Label distanceLabel = null!;
    internal Label errorLabel = null!;
    internal Label noRewardsLabel = null!;
    internal TreasureTooFarRewardListHandler listHandler = null!;

    public ETreasureTooFarModalResult LastResult { get; private set; }

    public static Element Layout(TreasureTooFarPV v)
    {
        var root = MapParts.Popup(
            MapParts.Header("meadow", 300, Ui.Image("art/map/chest").Size(230, 230).Place(Align.Bottom, 0, 26)),
            out v.popup,
            Ui.Column(Ui.Text("Treasure", Look.Title), Ui.Text("", Look.Label).As(out v.distanceLabel)).Gap(8),
            Ui.Column(
                Ui.Text("ONE OF THESE", Look.Cap),
                Ui.Row().AlignTo(Align.Center).Gap(16).RewardList(Ui.Template<TreasureTooFarRewardListItem>(), out v.listHandler),
                Ui.Text("It rattles, but it seems to be empty.", Look.Note).As(out v.noRewardsLabel)
            ).AlignTo(Align.Center).Back(Look.Card).Padding(16, 16).Gap(8),
            Ui.Text("", Look.Note).As(out v.errorLabel).Inactive(),
            Parts.Button("Close", v.OnCancelPressed).OnBackKey());
        // The call above assigns popup, so this cannot come earlier.
        v.popup.Motion.WaitsForContent = true;
        return root;
    }

    /// <summary>
    /// Works on its arguments alone, so it can fill any handler of this type without a popup.
    /// </summary>
    public static void SpawnTreasureRewards(TreasureTooFarRewardListHandler handler, List<RunReward> rewards)
    {
        handler.DespawnAll();
        // Each entry gets its own index and the last one, so it can tell its place in the row:
        // three rewards pass 0, 1 and 2, each with 2. An empty list passes nothing.
        for (var index = 0; index < rewards.Count; index++)
            handler.CreateOrUpdateFromPool(rewards[index], index, rewards.Count - 1);
    }

    public void Setup(DistanceValue distance, List<RunReward> rewards)
    {
        // The off-path distance is a marker and not a length, so it is tested before any miles are
        // printed. Otherwise 1.234 miles reads "Distance to target: 1.23mi".
        distanceLabel.Text = distance == MapElementDetail.OffPathDistance ? notOnPathYet : $"{distancePrefix} {distance.Miles:F2}{distanceSuffix}";
        SpawnTreasureRewards(listHandler, rewards);
        // Fills the gap when the list above has stayed empty.
        noRewardsLabel.SceneObject.SetActive(rewards.Count == 0);
        errorLabel.Text = tooFarAway;
        // The hint depends on the distance alone: hidden at exactly zero, shown for anything above
        // it.
        errorLabel.SceneObject.SetActive(distance > DistanceValue.Zero);
        // Asked last, with the content complete, since Layout made the motion wait for it.
        popup.Ask();
    }

    public void OnCancelPressed()
    {
        // Stored first, so the result is in place when OnCancelled ends the popup.
        LastResult = ETreasureTooFarModalResult.Cancelled;
        OnCancelled();
    }

    public override void OnShowPopup() => log.Info("TreasureTooFarPV.OnShowPopup: showing treasure too far modal");

    public override void OnHidePopup() => log.Info("TreasureTooFarPV.OnHidePopup: hiding treasure too far modal");
}
