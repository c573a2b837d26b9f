/*
 * Runs the enemy's health bar during a fight. Enter fills the bar and remembers the current
 * health, Tick compares that with the dashboard's value and animates a difference, and Exit lets
 * the result stay briefly before it clears the enemy. The running animation's field doubles as a
 * lock: Tick starts a new one only while it is null.
 */
using Trailvex.Client.UI;

namespace Trailvex.Client.RunScreens;

public class ObjectiveInBattle(ObjectiveDashboard dashboard) : DashboardState
{
    private const float FallSeconds = 0.2f;

    /// <summary>The health at the end of the bar's last animation.</summary>
    private float cachedHealth;

    private Tween? healthBarSequence;

    public override async Task Enter()
    {
        (Entered, Exited) = (false, false);
        // A preceding exposition may have left its texts and portrait.
        dashboard.ClearObjectiveTexts();
        dashboard.SetObjectivePortrait(null);
        dashboard.ResetHealthBar();
        // Taken over at entry, so that the first Tick doesn't play a hit for the enemy's starting
        // health.
        cachedHealth = dashboard.EnemyHealth;
        Entered = true;
        await FrameTask.Yield(FrameStep.Update);
        dashboard.EnemyHealthContainer.SetActive(true);
    }

    public override void Tick()
    {
        if (dashboard.EnemyHealth != cachedHealth && healthBarSequence == null)
        {
            // Maps the health share onto the visible part of the bar. With the default limits 0
            // and 1, 30 health of 120 gives a fill of 0.25.
            var fill = dashboard.MinHealthFill + (dashboard.MaxHealthFill - dashboard.MinHealthFill) * dashboard.HealthShare;
            // The loss is negative when the enemy has gained health, and ShowHit shows no number
            // for a loss below 1.
            dashboard.ShowHit(cachedHealth - dashboard.EnemyHealth, fill);
            MoveBar(fill);
        }

        dashboard.EnemyBackground.Color = dashboard.Defending ? dashboard.DefenseBG : dashboard.NormalBG;
        dashboard.DefenseIndicator.SetActive(dashboard.Defending);
    }

    /// <summary>Keeps the enemy on screen for one more second, then clears it.</summary>
    public override async Task Exit()
    {
        if (dashboard.Success)
        {
            dashboard.SetHealth(0, 100);
            if (healthBarSequence != null)
            {
                // Killed before the new animation starts, because OnKill clears the field and
                // would otherwise wipe the new sequence from it.
                healthBarSequence.Kill();
                MoveBar(0);
            }
        }

        await FrameTask.Delay(TimeSpan.FromSeconds(1));
        dashboard.Defending = false;
        dashboard.EnemyHealthContainer.SetActive(false);
        dashboard.EnemyHealthBar.FillAmount = dashboard.EnemyHealthTrail.FillAmount = dashboard.MaxHealthFill;
        dashboard.ClearEnemyTexts();
        dashboard.SetObjectivePortrait(null);
        Exited = true;
    }

    /// <summary>
    /// The field is cleared on completion and on a kill alike; if it stayed set, Tick would never
    /// move the bar again.
    /// </summary>
    private void MoveBar(float fill) => healthBarSequence = new Sequence()
        .Append(dashboard.EnemyHealthBar.TweenFill(fill, FallSeconds))
        .AppendCallback(() => cachedHealth = dashboard.EnemyHealth)
        .OnComplete(() => healthBarSequence = null)
        .OnKill(() => healthBarSequence = null);
}
