/*
 * Fills the attack popup and turns its buttons into a result. Setup stores the obstacle, works out
 * whether the player has arrived, and sets the texts, rewards and attack button before it shows
 * the body. SetupAdButton runs on beside it, since it may have to load data, and decides on the ad
 * offer. A watched ad leads to OnShowAdButton, which records the obstacle and unlocks the attack.
 * ShowAttack and ShowAdOffer keep the controls that belong together in step.
 */
using Trailvex.Client.Events;
using Trailvex.Client.Missions;
using Trailvex.Client.PlayerScreens;
using Trailvex.Client.Store;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Map;

/// <summary>Shows an obstacle's distance, health and rewards, and offers an ad to a player who stands there without a pulse.</summary>
public abstract partial class AttackObstacleModalPV<Tpvc, Tpv> : AbstractGenericModalPopupPV<Tpvc, Tpv>
    where Tpvc : AttackObstacleModalPVC<Tpvc, Tpv>
    where Tpv : AttackObstacleModalPV<Tpvc, Tpv>
{
    private const string distancePrefix = "Distance to target:";
    private const string distanceSuffix = "mi";
    private const string targetReached = "Target reached!";
    private const string notEnoughPulses = "Not enough pulses! Complete missions to get more to destroy obstacles.";

    private static readonly ILog log = LogManager.GetLogger(nameof(AttackObstacleModalPV<,>));

    internal AnsweredPopup popup = null!;
    internal ItemCountMeter pulseMeter = null!;
    internal Image obstacleImage = null!;
    internal Label distanceLabel = null!;
    internal Label healthLabel = null!;
    internal Label buttonCostLabel = null!;
    internal Label errorLabel = null!;
    internal Label noRewardsLabel = null!;
    internal SceneObject adButtonPromptLabel = null!;

    /// <summary>Shown whenever no ad is offered.</summary>
    internal SceneObject adButtonSuccessLabel = null!;

    internal AttackObstacleRewardListHandler listHandler = null!;
    internal Button attackButton = null!;
    internal Button adButton = null!;
    internal AdUnit insufficientPulsesAdUnit = Assets.Get<AdUnit>("ads/MissingPulse");

    /// <summary>The variable of the pulse event that names the obstacle at which an ad last gave a pulse.</summary>
    internal GameEventVariableDefinitionAssetReference lastBonusPulseMapElementId = new("variables/LastBonusElement");

    internal GameEventExecuteCustomAction updateLastPulseElementIdInvoker = null!;
    internal SoundEvent pulseFiredSfx = Parts.Sound("Pulse_Thrown");
    internal Color greenTextColor = Palette.TealDeep;
    internal Color blackTextColor = Palette.Ink;

    private MapNodeItem_Platform_Obstacle obstacle = null!;
    private bool canAttack;

    /// <summary>
    /// Set before the modal ends, because the controller reads it after its wait.
    /// </summary>
    public EAttackObstacleModalResult LastResult { get; private set; }
    public StringValue ObstacleId => new(obstacle.Id);

    protected bool atLocation { get; private set; }
    protected virtual string? obstacleName => null;

    private string tooFarAway => $"You’re not there yet! You need to arrive at this spot to be able to attack the {obstacleName}.";

    public void Setup(MapNodeItem_Platform_Obstacle obstacle, DistanceValue distance, int numPulsesOwned)
    {
        this.obstacle = obstacle;
        var detail = obstacle.detail!;
        var isOffPath = distance == MapElementDetail.OffPathDistance;
        // The off-path value is a marker, not a length, so it is ruled out before the comparison
        // with zero. Off the path the distance text stays empty and the attack is locked.
        atLocation = !isOffPath && distance <= DistanceValue.Zero;
        obstacleImage.Sprite = obstacle.defaultIcon;
        distanceLabel.Color = atLocation ? greenTextColor : blackTextColor;
        distanceLabel.Text = isOffPath ? "" : atLocation ? targetReached : $"{distancePrefix} {distance.Miles:F2}{distanceSuffix}";
        // A lack of pulses takes precedence over distance: a player with none who is also far away
        // reads about the pulses. ShowAttack hides the label when the attack is possible.
        errorLabel.Text = numPulsesOwned == 0 ? notEnoughPulses : tooFarAway;
        healthLabel.Text = $"<sprite=0>{detail.Health}";
        SpawnRewards(listHandler, detail.Rewards);
        noRewardsLabel.SceneObject.SetActive(detail.Rewards.Count == 0);
        // The cost is what the player can spend, up to the obstacle's health: health 5 with 3
        // pulses shows 3, and health 2 with 3 pulses shows 2.
        ShowAttack(cost: Math.Min(detail.Health, numPulsesOwned), isPossible: atLocation && numPulsesOwned > 0);
        SetupAdButton(numPulsesOwned).Forget();
        // Comes after the filling because Ask shows the body, which has been waiting for its
        // content.
        popup.Ask();
    }

    public void OnAttackPressed()
    {
        LastResult = EAttackObstacleModalResult.Attack;
        WWiseHelper.PostEventWithoutCallback(pulseFiredSfx);
        popup.MarkAnswered();
        OnFinished();
    }

    public void OnCancelPressed()
    {
        LastResult = EAttackObstacleModalResult.Cancelled;
        OnCancelled();
    }

    public async FrameTask SetupAdButton(int numPulsesOwned)
    {
        // Locked first, so that the button can't be pressed while the last bonus obstacle is being
        // looked up.
        adButton.Interactable = false;
        var unit = insufficientPulsesAdUnit;
        // The cheap tests come first, and the lookup is awaited only when they pass. An unknown
        // number of remaining views counts as 1 and allows the offer, while 0 rules it out. The
        // obstacle that gave the last bonus gets no second one.
        var isOffered = atLocation && numPulsesOwned == 0 && unit.isInitialized && (unit.details!.PlacementViewsRemaining ?? 1) >= 1
            && await LastBonusObstacleId() != obstacle.Id;
        adButton.SceneObject.SetActive(isOffered);
        ShowAdOffer(isOffered);
        if (isOffered)
            unit.TryLoad().Forget();
    }

    public async FrameTask OnShowAdButton()
    {
        var unit = insufficientPulsesAdUnit;
        // An ad that wasn't completed changes nothing, so the offer stays.
        if (!await unit.TryShow())
            return;
        log.Info($"Rewarded Ad unit {unit.androidId} successfully viewed.");
        // The obstacle is recorded while the reward is displayed, and both must finish before the
        // controls change.
        await FrameTask.WhenAll(
            updateLastPulseElementIdInvoker.ExecuteAsync(),
            RewardsController.Instance.DisplayRewards(new AdRewardResponse(unit.lastRewardResult!.RewardResults!)));
        ShowAdOffer(false);
        // The offer is made only to a player with no pulses, so the ad's single pulse is the whole
        // cost.
        ShowAttack(cost: 1, isPossible: atLocation);
        await pulseMeter.UpdateCount();
    }

    protected static void SpawnRewards(AttackObstacleRewardListHandler list, List<RunReward> rewards)
    {
        // The rows are pooled, so those of the previous obstacle have to go before new ones are
        // added.
        list.DespawnAll();
        foreach (var reward in rewards)
            list.CreateOrUpdateFromPool(reward);
    }

    private async FrameTask<string> LastBonusObstacleId()
    {
        var pulseEvent = await EventsController.Instance.GetPulseEvent(ignoreCache: false);
        var variable = await lastBonusPulseMapElementId.LoadCached();
        // Without a pulse event, or without an entry for the variable, the fallback is returned,
        // so the caller never compares with null.
        return pulseEvent?.VariablesData.StringValues.GetValueOrDefault(variable.Id) ?? "";
    }

    private void ShowAttack(int cost, bool isPossible)
    {
        canAttack = isPossible;
        buttonCostLabel.Text = $"Attack <sprite=0>{cost}";
        attackButton.Interactable = canAttack;
        errorLabel.SceneObject.SetActive(!canAttack);
    }

    private void ShowAdOffer(bool isOffered)
    {
        adButton.Interactable = isOffered;
        adButtonPromptLabel.SetActive(isOffered);
        adButtonSuccessLabel.SetActive(!isOffered);
    }
}
