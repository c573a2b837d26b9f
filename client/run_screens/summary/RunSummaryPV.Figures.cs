/*
 * Fills the statistics part of the run summary: heading, pace, distance, time, score and the text
 * for sharing. The two short SetRunDetails overloads translate a backend record or a run that has
 * just ended into the same arguments, and the long overload does the display work. It reads
 * locallySimulated and, through its callers, asks runSummaryPvc about the tutorial, so
 * SetLocallySimulated and the lookup of the controller must come first. SetHeader and
 * SetRunDetails also store shownArea and shared, from which GetShareText later builds its
 * sentence.
 */
using Trailvex.Client.Host;
using Trailvex.Client.Player;
using Trailvex.Client.Run;
using Trailvex.Client.Utility;

namespace Trailvex.Client.RunScreens;

// The run's statistics.
public partial class RunSummaryPV
{
    /// <summary>
    /// Already in capitals, because SetHeader upper-cases only real mission titles and uses this
    /// text unchanged.
    /// </summary>
    private const string NoMissionArea = "TRAINING MISSION";

    internal Label missionName = null!;
    internal Image gear = null!;
    internal Label time = null!;
    internal Label averagePace = null!;
    internal Label distance = null!;
    internal Label enemiesDefeatedText = null!;
    internal Label successPercent = null!;
    internal Label score = null!;
    internal Image averagePaceIcon = null!;
    internal Image distanceIcon = null!;
    internal Label connectedServerValue = null!;

    /// <summary>The row of pace and distance.</summary>
    internal SceneObject motionFigures = null!;

    /// <summary>True for a practice run, which had no match server.</summary>
    internal bool locallySimulated;

    /// <summary>Null for a practice run.</summary>
    private MissionArea? shownArea;

    /// <summary>The values for the share text.</summary>
    private (string Distance, string Pace, int Minutes) shared = ("0.00 mi", "00'00''/mi", 0);

    /// <summary>
    /// Puts placeholders in the labels, so figures of an earlier run can't be seen before
    /// SetRunDetails replaces them. It also empties the static reward values that NextOrDoneAsync
    /// hands to the reward pages.
    /// </summary>
    public void ResetRunDetails()
    {
        averagePace.Text = "AVG PACE: --'--\"";
        distance.Text = "DISTANCE: ---";
        time.Text = "TIME: --:--";
        enemiesDefeatedText.Text = "ENEMIES DEFEATED: --";
        score.Text = "SCORE: --";
        successPercent.Text = "SUCCESS RATE: --%";
        (rewardXp, aggregatedFragRewards) = (0, null);
    }

    public void SetHeader(Gear? gear, MissionArea? missionArea)
    {
        // Gear that is null and gear without an image reference both take the else branch, which
        // clears the picture left by an earlier run.
        if (gear?.ImageReference is { } picture)
            picture.LoadAndThen(sprite =>
            {
                // The picture may arrive after the screen has been destroyed, so the image is
                // checked before it is touched.
                if (this.gear.Exists())
                    this.gear.Sprite = sprite;
            });
        else
            this.gear.Sprite = null;
        // Kept for GetShareText, which needs the title and recommended gear level after the
        // heading has been set.
        shownArea = missionArea;
        missionName.Text = missionArea?.Title.ToUpperInvariant() ?? NoMissionArea;
    }

    /// <summary>Shows an earlier run from the backend's record.</summary>
    public void SetRunDetails(GetRunRewardsResponse detail) => SetRunDetails(
        new DistanceGauge(new DistanceValue(detail.TotalDistanceKm), detail.AvgSpeedKmPerHr),
        detail.PlayTime, detail.EnemiesDefeated, detail.Points, detail.MissionObjectives.Count > 0 ? detail.PercentSuccess : null,
        runSummaryPvc.IsFirstFTUE(), detail.MissionArea?.RequiredPlayerLevel ?? 1);

    /// <summary>Shows the run that has just ended.</summary>
    public void SetRunDetails(PostRunDetails post, GameEndDetail? endDetail)
    {
        // A null or empty id skips the lookup. The area then stays null and the required level
        // falls back to 1.
        var area = endDetail?.MissionAreaId is { Length: > 0 } id ? GameDataController.Instance.Get<MissionArea>(id) : null;
        SetRunDetails(
            post.Gauge, post.TimeElapsed, endDetail?.EnemiesDefeated ?? 0, endDetail?.Points ?? 0,
            endDetail is { MissionObjectives.Count: > 0 } ? endDetail.PercentSuccess : null, runSummaryPvc.IsFirstFTUE(), area?.RequiredPlayerLevel ?? 1);
    }

    /// <param name="gauge">The distance and pace.</param>
    /// <param name="timeElapsed">How long the run was.</param>
    /// <param name="enemyDefeated">The Raiders beaten.</param>
    /// <param name="points">The score.</param>
    /// <param name="percentSuccess">Null when no objective has ended, so that there is nothing to rate.</param>
    /// <param name="isFirstFtue">Whether this is the first run, whose pace and distance are not shown.</param>
    /// <param name="requiredPlayerLevel">The mission's, which decides on the ad offered.</param>
    public void SetRunDetails(
        DistanceGauge gauge, TimeSpan timeElapsed, int enemyDefeated, int points, int? percentSuccess, bool isFirstFtue, uint requiredPlayerLevel)
    {
        // The view can be filled more than once, so the ad offer is withdrawn first and prepared
        // again only if this run qualifies.
        HideAdButton();
        ShowAchievement(enemyDefeated);
        motionFigures.SetActive(!isFirstFtue);
        averagePaceIcon.SceneObject.SetActive(!isFirstFtue);
        distanceIcon.SceneObject.SetActive(!isFirstFtue);
        if (isFirstFtue)
        {
            averagePace.Text = distance.Text = "";
        }
        else
        {
            // Indoor mode shows a step rate worked out from the gauge by ActiveRunController, in
            // place of a pace per unit of distance.
            averagePace.Text = PlayerCustomDataController.Instance.EnableIndoorMode
                ? $"AVG PACE: {ActiveRunController.Instance.GetStepsPerMinute(gauge)} SPM"
                : $"AVG PACE: {gauge.AveragePaceWithQuotes}";
            distance.Text = $"DISTANCE: {gauge.DistanceShort} {gauge.DistanceSuffixCapitialized}";
            // The comparison is strict: 50 gives no offer and 51 does. A null percentage compares
            // as false, so a run with nothing to rate gets none, and neither does a practice run
            // or a first one.
            if (percentSuccess > 50 && !locallySimulated)
                PrepareAdButton(requiredPlayerLevel);
        }

        time.Text = $"TIME: {timeElapsed:mm\\:ss}";
        enemiesDefeatedText.Text = $"ENEMIES DEFEATED: {enemyDefeated}";
        score.Text = $"SCORE: {points}";
        // Null is shown as "--%", the same text as the placeholder, while a real zero is shown as
        // "0%".
        successPercent.Text = $"SUCCESS RATE: {percentSuccess?.ToString() ?? "--"}%";
        var unit = gauge.DistanceSuffix.ToLowerInvariant();
        // Stored even when the pace and distance labels are blank, so the share text still has
        // real values. Minutes are rounded but never below 1: 20 seconds rounds to 0 and becomes
        // 1, and 100 seconds becomes 2.
        shared = ($"{gauge.DistanceShort} {unit}", $"{gauge.AveragePaceWithQuotes}/{unit}", Math.Max(1, (int)Math.Round(timeElapsed.TotalMinutes)));
        // Not awaited, so the statistics appear at once and the pulse counters follow when their
        // data has loaded.
        RenderPulseRewardOverflowTableIfNeeded().Forget();
    }

    /// <summary>
    /// Call this before SetRunDetails and SetRewards. They read the flag for the ad offer, the
    /// practice card and the pulse lookup, and don't look again if it changes later.
    /// </summary>
    public void SetLocallySimulated(bool locallySimulated) => this.locallySimulated = locallySimulated;

    private string GetShareText()
    {
        var player = PlayerController.Instance;
        var mission = shownArea is { } area ? $"Level {area.RecommendedGearLevel} {area.Title}" : "training";
        return $"I finished a {mission} mission in Trailvex as a Level {player.EquippedGearLevel} {player.EquippedGear?.DisplayName}: "
            + $"{shared.Distance} at an average pace of {shared.Pace} in {shared.Minutes} minutes! {DeviceSharing.Tags}";
    }
}
