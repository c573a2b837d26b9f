/*
 * Shows the figures of an ended map and the rewards of a destroyed stronghold, and lets the player
 * share or go on. A subclass calls Popup from its Layout, which builds the elements and fills the
 * fields. Setup then writes the texts and opens the question with popup.Ask, and OnNext answers
 * it. LastResult is Cancelled from Setup until OnNext, so a popup that ends in another way counts
 * as cancelled.
 */
using Trailvex.Client.Missions;
using Trailvex.Client.PlayerScreens;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;
using static Trailvex.Client.Map.MapSummaryPVC;

namespace Trailvex.Client.Map;

/// <summary>The distance and the barricades of a map that has ended, and the rewards of its stronghold.</summary>
public abstract class MapSummaryPV : AbstractGenericModalPopupPV<MapSummaryPVC, MapSummaryPV>
{
    private const string DISTANCE_TRAVELLED_PREFIX = "Distance Travelled:";
    private const string DISTANCE_TRAVELLED_SUFFIX = "mi";
    private const string BARRICADES_DESTROYED_PREFIX = "Barricades Destroyed:";

    private static readonly ILog log = LogManager.GetLogger(nameof(MapSummaryPV));

    internal AnsweredPopup popup = null!;
    internal Label distanceLabel = null!;
    internal Label barricadesLabel = null!;
    internal Label noRewardsLabel = null!;
    internal RunRewardListHandler runRewardListHandler = null!;
    internal Button shareButton = null!;
    internal Button claimButton = null!;

    public DistanceValue DistanceTraveled { get; private set; }
    public int BarricadesDestroyed { get; private set; }
    public List<RunReward>? Rewards { get; private set; }
    public bool WasStrongholdDestroyed { get; private set; }
    public EMapSummaryModalResult LastResult { get; private set; }

    public void Setup(DistanceValue distanceTraveled, int barricadesDestroyed, List<RunReward>? rewards, bool strongholdDestroyed)
    {
        (DistanceTraveled, BarricadesDestroyed, Rewards, WasStrongholdDestroyed) = (distanceTraveled, barricadesDestroyed, rewards, strongholdDestroyed);
        // Also clears a Continue left by an earlier showing of the same view.
        LastResult = EMapSummaryModalResult.Cancelled;
        log.Info($"{nameof(MapSummaryPV)}.{nameof(Setup)}: distance: {distanceTraveled.Miles:0.00}, barricades: {barricadesDestroyed}, "
            + $"strongholdDestroyed: {strongholdDestroyed}, rewards: {rewards?.Count} indices");
        // Rounds to two decimals: 3.456 miles reads "Distance Travelled: 3.46 mi".
        distanceLabel.Text = $"{DISTANCE_TRAVELLED_PREFIX} {distanceTraveled.Miles:0.00} {DISTANCE_TRAVELLED_SUFFIX}";
        barricadesLabel.Text = $"{BARRICADES_DESTROYED_PREFIX} {barricadesDestroyed}";
        // Popup builds the list hidden and the note visible, so without this call the note is what
        // the player sees. The pattern covers null as well as an empty list.
        if (strongholdDestroyed && rewards is { Count: > 0 })
            PopulateRewardListAndResolveState(rewards);
        // Comes last, when the texts and rows are in place, because Popup has set the motion to
        // wait for content.
        popup.Ask();
    }

    public void PopulateRewardListAndResolveState(List<RunReward> rewards)
    {
        log.Info($"{nameof(MapSummaryPV)}.{nameof(PopulateRewardListAndResolveState)}: {rewards.Count} indices");
        // Removes the rows of an earlier call, which would otherwise mix with the new ones.
        runRewardListHandler.DespawnAll();
        foreach (var reward in rewards)
            runRewardListHandler.CreateOrUpdateFromPool(reward);
        // Opposite conditions keep exactly one of the two visible: the note for 0 rewards, the
        // list for 1 or more.
        noRewardsLabel.SceneObject.SetActive(rewards.Count == 0);
        runRewardListHandler.SceneObject.SetActive(rewards.Count > 0);
    }

    /// <summary>
    /// The back key leads here too, so going back from the summary counts as Continue and not as
    /// Cancelled.
    /// </summary>
    public void OnNext()
    {
        log.Info($"{nameof(MapSummaryPV)}.{nameof(OnNext)}");
        LastResult = EMapSummaryModalResult.Continue;
        // The result and this mark both come before OnFinished, which ends the popup.
        popup.MarkAnswered();
        OnFinished();
    }

    /// <summary>
    /// Leaves LastResult and the question untouched, so the player can still claim after sharing.
    /// The count in the text is the one that Setup stored.
    /// </summary>
    public void DoShare()
    {
        log.Info($"{nameof(MapSummaryPV)}.{nameof(DoShare)}");
        DeviceSharing.ShareScreenshot(
            "I just completed a map in Trailvex!",
            $"I completed a map with {BarricadesDestroyed} barricades destroyed in Trailvex! {DeviceSharing.Tags}",
            null,
            RewardsController.Instance.ShareURL);
    }

    public override void OnShowPopup() => log.Info("MapSummaryPV.OnShowPopup: showing map summary modal.");

    public override void OnHidePopup() => log.Info("MapSummaryPV.OnHidePopup: hiding map summary modal.");

    /// <param name="note">Stands in the place of the rewards when there are none.</param>
    protected Element Popup(Element header, string title, string note, string buttonText)
    {
        var root = MapParts.Popup(
            header,
            out popup,
            Ui.Row(Ui.Text(title, Look.Title).Flex(), Parts.IconButton("share", DoShare).Name("Share").As(out shareButton)).AlignTo(Align.Left),
            Ui.Column(Figure("distance", out distanceLabel), Figure("hammer", out barricadesLabel)).Back(Look.Well).Padding(16, 14).Gap(10),
            Ui.Column().Back(Look.Card).Padding(16, 8).RewardList(Ui.Template<RunRewardListItem>(), out runRewardListHandler).Inactive(),
            Ui.Text(note, Look.Note).As(out noRewardsLabel),
            Parts.MainButton(buttonText, OnNext).As(out claimButton).OnBackKey());
        // Has to follow the call above, which assigns popup through its out parameter.
        popup.Motion.WaitsForContent = true;
        return root;

        // Makes an icon with an empty label beside it; Setup writes the text later.
        static Element Figure(string icon, out Label label) =>
            Ui.Row(Parts.Icon(icon, Palette.TealDeep, 28), Parts.Name("").As(out label).Flex()).AlignTo(Align.Left).Gap(12);
    }
}
