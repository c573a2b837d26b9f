/*
 * Looks up a player's profile and drives ProfilePV with it. TitleID selects the player,
 * LoadProfileInformation stores the reply, and ViewWillAppear displays it, so the load has to be
 * finished by then. The statistics are spawned separately, since SwitchShowTimePeriod clears and
 * rebuilds them whenever the period changes. It reuses the stored details, so changing tabs needs
 * no new lookup.
 */
using Trailvex.Client.UI;

namespace Trailvex.Client.PlayerScreens;

/// <summary>Shows one player: level, best gear, statistics.</summary>
public class ProfilePVC : KelvadiPVCBehaviour<ProfilePV>
{
    private static readonly ILog log = LogManager.GetLogger(nameof(ProfilePVC));

    // Row templates for the statistics grid: one for each corner, and one for the rest.
    internal StatisticsListItem topLeftStatistic = Ui.Template<StatisticsListItem>(StatisticsListItem.TopLeft);
    internal StatisticsListItem topRightStatistic = Ui.Template<StatisticsListItem>(StatisticsListItem.TopRight);
    internal StatisticsListItem middleStatistic = Ui.Template<StatisticsListItem>(StatisticsListItem.Middle);
    internal StatisticsListItem bottomLeftStatistic = Ui.Template<StatisticsListItem>(StatisticsListItem.BottomLeft);
    internal StatisticsListItem bottomRightStatistic = Ui.Template<StatisticsListItem>(StatisticsListItem.BottomRight);

    /// <summary>Shown after the four built-in statistics.</summary>
    internal List<StatisticDefinition> additionalDisplayStatisticDefinitions =
        [Assets.Get<StatisticDefinition>("statistics/LanternSeeds"), Assets.Get<StatisticDefinition>("statistics/FightSeconds")];

    /// <summary>
    /// The reply of the latest lookup. Null leads to the view's empty state and no statistics.
    /// </summary>
    private LookupPlayerProfileResponse? playerDetails;
    /// <summary>
    /// The period in use, which SpawnStatistics passes to each card.
    /// </summary>
    private bool showLimited;

    /// <summary>The id of the player to show; null or empty for the local player. Set before each push.</summary>
    public string? TitleID { get; set; }

    /// <summary>
    /// The local player's own id counts as well, so a push with that id shows the same profile as
    /// one without an id.
    /// </summary>
    public bool ShowsLocalPlayer => string.IsNullOrEmpty(TitleID) || TitleID == playerController.Id;

    public override List<Task> LoadRequirements() => [LoadProfileInformation().AsTask()];

    // No effect on this platform.
    public void ShowGameCenterLeaderboard() { }
    public void SubmitScoresToGamecenter() { }

    public async FrameTask LoadProfileInformation()
    {
        // These are the same ids by which Additional later finds the details in the reply.
        List<string> additional = [.. additionalDisplayStatisticDefinitions.Select(definition => definition.Id)];
        // Settings are requested only for the local player; the statistics and top gear are
        // requested in both cases.
        playerDetails = ShowsLocalPlayer
            ? await playerController.LookupLocalPlayerProfile(
                includeSettings: true, includeBasicStatistics: true, includeTopGear: true, includeAdditionalStatistics: additional)
            : await playerController.LookupPlayerProfile(
                includeBasicStatistics: true, includeTopGear: true, titlePlayerId: TitleID, includeAdditionalStatistics: additional);
    }

    public override async FrameTask ViewWillAppear()
    {
        await base.ViewWillAppear();
        StatisticsListItem[] rows = [topLeftStatistic, topRightStatistic, middleStatistic, bottomLeftStatistic, bottomRightStatistic];
        // Each template is paired with itself, so KeyOf can choose a card's look simply by
        // returning the template. The map must be in place before SwitchShowTimePeriod spawns
        // cards.
        View!.statisticsListHandler.Map = [.. rows.Select(row => new KeyedListHandler<StatisticsListItem>.KeyPair(row, row))];
        View.SetDisplay(playerDetails, ShowsLocalPlayer);
        // Tab 0 is "Recent" and has to agree with showLimited below. The screen therefore opens on
        // recent values even if it was left on all-time ones.
        View.timeSelector.Chosen = 0;
        SwitchShowTimePeriod(showLimited: true);
    }

    /// <param name="showLimited">Shows recent values instead of all-time ones.</param>
    public void SwitchShowTimePeriod(bool showLimited)
    {
        // SpawnStatistics only adds cards, so without this step the old ones would remain beside
        // the new.
        View!.ClearAllStatistics();
        this.showLimited = showLimited;
        SpawnStatistics();
    }

    public void SpawnStatistics()
    {
        if (playerDetails is not { } details)
            return;
        var (view, basics) = (View!, details.PlayerStatistics);
        // The order here is the order in the grid. A built-in statistic without a detail still
        // gets its card, with null, while an additional one is left out.
        List<(StatisticDisplay Display, PlayerStatisticDetail? Detail)> statistics =
        [
            (view.missionsDefinition, basics?.MissionsCompleted),
            (view.enemiesDefeatedDefinition, basics?.EnemiesDefeated),
            (view.distanceTraveledDefinition, basics?.DistanceTraveled),
            (view.avgBaselinePaceDefinition, basics?.BaselinePace),
            .. Additional(details.AdditionalPlayerStatistics),
        ];
        // The list is completed first because KeyOf needs the final count to recognise the last
        // two places.
        for (var i = 0; i < statistics.Count; i++)
            view.SpawnStatistic(statistics[i].Display, KeyOf(i, statistics.Count), statistics[i].Detail, showLimited);
    }

    private IEnumerable<(StatisticDisplay, PlayerStatisticDetail?)> Additional(Dictionary<string, PlayerStatisticDetail> received)
    {
        // An entirely empty reply is accepted silently; the warnings below are for replies that
        // contain only some of the statistics.
        if (received.Count == 0)
            yield break;
        foreach (var definition in additionalDisplayStatisticDefinitions)
        {
            // The pattern fails for a missing id and for a null value alike.
            if (received.GetValueOrDefault(definition.Id) is { } detail)
                yield return (definition.Display, detail);
            else
                log.Warn($"Did not receive detail for statistic {definition.Display.Name}");
        }
    }

    /// <summary>
    /// With six cards, places 0 and 1 get the top corners, 2 and 3 the middle template, and 4 and 5
    /// the bottom corners. With four, no middle card is used. The arms are tested in order, so the
    /// top corners take precedence.
    /// </summary>
    private StatisticsListItem KeyOf(int place, int count) => place switch
    {
        0 => topLeftStatistic,
        1 => topRightStatistic,
        _ when place == count - 2 => bottomLeftStatistic,
        _ when place == count - 1 => bottomRightStatistic,
        _ => middleStatistic,
    };
}
