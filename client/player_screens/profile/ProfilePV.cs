/*
 * Displays one player's profile and passes tab presses on. SetDisplay keeps the details and the
 * local-player flag in fields, because the name listener and the friendship menu read them later.
 * It sets up the header, the gear and the visible parts; the statistics are added by ProfilePVC,
 * which calls ClearAllStatistics and then SpawnStatistic for each card. A tab press takes the
 * opposite way, through SwitchShowTimePeriodAsync to ProfilePVC, which then spawns the cards
 * again. The name listener is registered only while the view is enabled.
 */
using Trailvex.Client.Datastore;
using Trailvex.Client.Player;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.PlayerScreens;

public partial class ProfilePV : PanelView
{
    internal Label playerName = null!;
    internal Label playerLevel = null!;
    internal Label playerExp = null!;
    internal PlayerLevelProgress playerLevelProgress = null!;
    internal SegmentedTabs timeSelector = null!;
    internal ListHandler topGearList = null!;
    /// <summary>
    /// ProfilePVC sets its Map of row templates, which has to happen before the first
    /// SpawnStatistic.
    /// </summary>
    internal StatisticsKeyedListHandler statisticsListHandler = null!;

    /// <summary>This screen's own panel type.</summary>
    internal PanelTypeAssetReference panelTypeRef = null!;

    /// <summary>Background colours of the top gear, by rank; the last one repeats.</summary>
    internal Color[] colorScale = [];

    internal StatisticDisplay missionsDefinition = null!;
    internal StatisticDisplay enemiesDefeatedDefinition = null!;
    internal StatisticDisplay distanceTraveledDefinition = null!;
    internal StatisticDisplay avgBaselinePaceDefinition = null!;

    // Shown only on the local player's profile, like the three objects below.
    internal SceneObject xpSection = null!;
    internal SceneObject shareButton = null!;
    internal SceneObject changeNameButton = null!;
    internal SceneObject ownButtons = null!;
    internal SceneObject paceLabel = null!;

    /// <summary>Always hidden: this platform has no game center.</summary>
    internal SceneObject gameCenterButton = null!;

    // Hidden in favour of <see cref="nobody"/>, the empty state, when there is no profile to show.
    internal SceneObject content = null!;
    internal SceneObject nobody = null!;

    /// <summary>
    /// Null while the empty state is shown. A friendship change updates this object in place.
    /// </summary>
    private LookupPlayerProfileResponse? playerDetails;
    private bool isLocalPlayer;

    /// <param name="playerDetails">Null shows the empty state.</param>
    public void SetDisplay(LookupPlayerProfileResponse? playerDetails, bool isLocalPlayer)
    {
        (this.playerDetails, this.isLocalPlayer) = (playerDetails, isLocalPlayer);
        content.SetActive(playerDetails != null);
        nobody.SetActive(playerDetails == null);
        // The profile is tested as well as the flag, because the share button is in the top bar
        // and would not disappear along with content.
        foreach (var part in (SceneObject[])[xpSection, playerExp.SceneObject, shareButton, changeNameButton, ownButtons, paceLabel])
            part.SetActive(isLocalPlayer && playerDetails != null);
        gameCenterButton.SetActive(false);
        // Has to be set before the statistics are spawned, since the card is filled from this
        // definition.
        avgBaselinePaceDefinition.Name = $"Baseline, {OwnPaceUnit.Name}";
        // This and the next two steps come before the null check, so that an empty profile also
        // clears the status, gear and name of the player shown before.
        ShowRelationship();
        ShowTopGear(playerDetails?.TopGear ?? []);
        playerName.Text = "";
        if (playerDetails == null)
            return;

        playerLevel.Text = $"{playerDetails.PlayerLevel}";
        if (isLocalPlayer)
            ShowExp(playerDetails.PlayerLevel, playerDetails.PlayerExp);
        else
            ShowName(playerDetails.DisplayName);
        ShowOwnName();
    }

    /// <summary>
    /// The key is itself a row template and decides the card's corners. Several statistics may use
    /// the same key.
    /// </summary>
    public void SpawnStatistic(StatisticDisplay statisticDisplay, StatisticsListItem key, PlayerStatisticDetail? statisticDetail, bool limitedTimeWindow) =>
        ((StatisticsListItem)statisticsListHandler.CreateOrUpdateFromPool(key)).ShowStatistic(statisticDisplay, statisticDetail, limitedTimeWindow);

    public void ClearAllStatistics() => statisticsListHandler.DespawnAll();

    public void OnSwitchShowTimePeriod(bool showLimited) => SwitchShowTimePeriodAsync(showLimited).Forget();

    /// <summary>No effect on this platform.</summary>
    public void ShowGameCenter() { }

    public void OnClickShare() => DeviceSharing.ShareScreenshot("Here's my Trailvex profile!", $"Look at my stats! {DeviceSharing.Tags}", null, null);

    /// <summary>Players may change their name while their profile is open.</summary>
    protected override void OnEnable() => DataStore.AddListener(AuthenticationManagementController.DataStoreDisplayNamePath, ShowOwnName);

    /// <summary>
    /// The listener must be removed with the same path and method that OnEnable used. An open menu
    /// is an instance of its own, so it is closed here too.
    /// </summary>
    protected override void OnDisable()
    {
        DataStore.RemoveListener(AuthenticationManagementController.DataStoreDisplayNamePath, ShowOwnName);
        CloseContextMenu();
    }

    private void ShowOwnName()
    {
        // The listener also fires while another player's profile is open; without this test the
        // local player's name would replace theirs. The current name is preferred because the
        // looked-up details may be older.
        if (isLocalPlayer)
            ShowName(PlayerController.Instance.CurrentDisplayName ?? playerDetails?.DisplayName);
    }

    /// <summary>
    /// Players choose their names, so the text is escaped before the label gets it. Null gives an
    /// empty label.
    /// </summary>
    private void ShowName(string? name) => playerName.Text = Label.Escape(name ?? "");

    private void ShowTopGear(List<PlayerGearDetail> topGear)
    {
        topGearList.DespawnAll();
        for (var i = 0; i < topGear.Count; i++)
        {
            var row = (TopGearListItem)topGearList.CreateOrUpdateFromPool();
            // With three colours, four pieces of gear use the indexes 0, 1, 2 and 2.
            row.ShowGearDetails(topGear[i], isLocalPlayer, colorScale[Math.Min(i, colorScale.Length - 1)]);
            row.StandOnStep(i);
        }
    }

    /// <summary>Shows the experience bar: full at the maximum level, empty below level 1.</summary>
    private void ShowExp(int level, int exp)
    {
        // Below level 1 the controller isn't asked, and 0 stands for "no next level", as it does
        // at the maximum.
        var next = level < 1 ? 0 : PlayerController.Instance.GetExperienceToNextLevel(level);
        playerExp.Text = next > 0 ? $"{exp} / {next}" : $"{exp}";
        // At 150 of 200 points the bar is at 0.75; without the cast, integer division would give
        // 0. When next is 0, the level decides: 30 is clamped to 1, a full bar, and 0 stays 0, an
        // empty one.
        playerLevelProgress.ProgressValue = next > 0 ? (float)exp / next : Math.Clamp(level, 0, 1);
    }

    private async FrameTask SwitchShowTimePeriodAsync(bool showLimited)
    {
        // Without a controller the press has no effect.
        if (await PVCHelper.Instance.GetMainPVC<ProfilePVC>(panelTypeRef) is { } controller)
            controller.SwitchShowTimePeriod(showLimited);
    }
}
