/*
 * Shows how many pulses came from the mission, damage, defense and restoring. PulseBreakdown
 * builds the row during Layout and stores a group and a label for each source. ShowPulseBreakdown
 * fills them once AggregatePulseRewardsOrNull has the numbers, and a default value with zero
 * pulses keeps the row hidden.
 */
using Trailvex.Client.UI;

namespace Trailvex.Client.RunScreens;

// The breakdown of the pulses earned, by source.
public partial class RunSummaryPV
{
    internal SceneObject pulseBreakdown = null!;
    internal CanvasGroup completedMissionGroup = null!;
    internal CanvasGroup damageGroup = null!;
    internal CanvasGroup defenseGroup = null!;
    internal CanvasGroup restoreGroup = null!;
    internal Label completedMissionCountLabel = null!;
    internal Label damageCountLabel = null!;
    internal Label defenseCountLabel = null!;
    internal Label restoreCountLabel = null!;

    /// <summary>Hides the breakdown when no pulses were earned, and dims a source that earned none.</summary>
    internal void ShowPulseBreakdown(PulseRewardsDetail pulses)
    {
        pulseBreakdown.SetActive(pulses.totalPulses > 0);
        // The mission's share isn't read directly: it is what remains of the total after the other
        // three sources, and only for a completed mission. A total of 12 with 3, 2 and 1 leaves 6.
        // If the sources add up to more than the total, the result is held at 0.
        var forMission = pulses.isCompleted ? Math.Max(0, pulses.totalPulses - pulses.damageCount - pulses.defenseCount - pulses.restoreCount) : 0;
        Show(completedMissionGroup, completedMissionCountLabel, forMission);
        Show(damageGroup, damageCountLabel, pulses.damageCount);
        Show(defenseGroup, defenseCountLabel, pulses.defenseCount);
        Show(restoreGroup, restoreCountLabel, pulses.restoreCount);

        // A source without pulses still shows "+0", at half opacity, so the four columns keep
        // their places.
        static void Show(CanvasGroup group, Label label, int count) => (group.Alpha, label.Text) = (count > 0 ? 1 : 0.5f, $"+{count}");
    }

    /// <summary>
    /// Starts inactive, so that empty counts aren't seen while the pulse event is loading.
    /// </summary>
    private static Element PulseBreakdown(RunSummaryPV v)
    {
        var row = Ui.Row(
            PulseKind("MISSION", out v.completedMissionGroup, out v.completedMissionCountLabel),
            PulseKind("DAMAGE", out v.damageGroup, out v.damageCountLabel),
            PulseKind("DEFENSE", out v.defenseGroup, out v.defenseCountLabel),
            PulseKind("RESTORE", out v.restoreGroup, out v.restoreCountLabel)
        ).Gap(8).Inactive();
        v.pulseBreakdown = row.Object;
        return row;
    }

    /// <summary>
    /// The group sits on the whole column, so one alpha value dims caption, icon and count
    /// together.
    /// </summary>
    private static Element PulseKind(string caption, out CanvasGroup group, out Label count) => Ui.Column(
        Ui.Text(caption, Look.Cap),
        Ui.Row(Ui.Image("art/tokens/pulse").Size(22, 22), Ui.Text("", Look.Strong).As(out count)).AlignTo(Align.Center).Gap(6)
    ).AlignTo(Align.Center).Gap(2).Back(Look.Well).Size(0, 62).Flex().With(out group);
}
