namespace Trailvex.Client.RunScreens;

/// <summary>Lets the bars follow the team's health, one change after the other.</summary>
public class PartyAlive(PartyDashboard dashboard) : SteppedDashboardState
{
    /// <summary>What the bars have moved to last.</summary>
    private float cachedHealth;

    private Tween? healthBarSequence;

    public override Task Enter()
    {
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

        cachedHealth = dashboard.Health;
    }

    private void Play(Sequence sequence) =>
        healthBarSequence = sequence.OnComplete(() => healthBarSequence = null).OnKill(() => healthBarSequence = null);
}
