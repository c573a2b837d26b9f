/*
 * Moves three overlapping bars so that a loss or gain of team health stays visible for a moment.
 */
namespace Trailvex.Client.RunScreens;

/// <summary>Animates the team's health bars. A change waits until the previous animation has finished.</summary>
public class PartyAlive(PartyDashboard dashboard) : SteppedDashboardState
{
    /// <summary>The health that the last animation was started for.</summary>
    private float cachedHealth;

    private Tween? healthBarSequence;

    public override Task Enter()
    {
        // Keeps the first Tick from animating the health that the team enters with.
        cachedHealth = dashboard.Health;
        return base.Enter();
    }

    public override void Tick()
    {
        dashboard.DefenseIndicator.SetActive(dashboard.Defending);
        if (healthBarSequence != null || dashboard.Health == cachedHealth)
            return;

        var share = dashboard.HealthShare;
        if (dashboard.Health < cachedHealth)
        {
            // The healing bar lies behind the health bar and would show past it, so it jumps at
            // once. From 80 to 50 of 100, it goes to 0.5, then the health bar falls, then the
            // damage bar.
            dashboard.HealingBar.FillAmount = share;
            Play(new Sequence().Append(dashboard.HealthBar.TweenFill(share, 0.2f)).Append(dashboard.DamageBar.TweenFill(share, 0.4f)));
        }
        else
        {
            Play(new Sequence()
                .Append(dashboard.HealingBar.TweenFill(share, 0.5f))
                .Append(dashboard.HealthBar.TweenFill(share, 0.5f))
                .AppendCallback(() => dashboard.DamageBar.FillAmount = dashboard.HealthShare));
        }

        // Stored at the start, so a change during the animation still differs from it and is
        // played afterwards.
        cachedHealth = dashboard.Health;
    }

    private void Play(Sequence sequence) =>
        healthBarSequence = sequence.OnComplete(() => healthBarSequence = null).OnKill(() => healthBarSequence = null);
}
