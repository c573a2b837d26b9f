using Trailvex.Client.Matchmaking;
using Trailvex.Client.UI;

namespace Trailvex.Client.RunScreens;

/// <summary>The team's part of the battle screen: its health, the defence indicator, and the teammates' skills.</summary>
public class PartyDashboard : Dashboard
{
    /// <summary>The front bar. Drops first on damage.</summary>
    public Image HealthBar = null!;

    /// <summary>Drawn behind the health bar, and lags behind it on damage.</summary>
    public Image DamageBar = null!;

    /// <summary>Drawn behind the health bar, and rises ahead of it on healing.</summary>
    public Image HealingBar = null!;

    public SceneObject DefenseIndicator = null!;
    public TeammateSkillIcon teammate1SkillIcon = null!;
    public TeammateSkillIcon teammate2SkillIcon = null!;
    public RunningPlayerListHandler playerList = null!;

    public PartyDashboard() => (Alive, Dead) = (new PartyAlive(this), new PartyDead(this));

    public DashboardState Alive { get; }
    public DashboardState Dead { get; }

    public float Health { get; set; }
    public float TotalHealth { get; set; }

    /// <summary>True while any team member blocks.</summary>
    public bool Defending { get; set; }
    public bool DefendingLocal { get; set; }
    public bool DefendingRemote1 { get; set; }
    public bool DefendingRemote2 { get; set; }

    /// <summary>The team's health, from 0 to 1.</summary>
    internal float HealthShare => TotalHealth == 0 ? 0 : Math.Clamp(Health / TotalHealth, 0, 1);

    public override void Initialize()
    {
        HealingBar.FillAmount = DamageBar.FillAmount = HealthBar.FillAmount = 1;
        DefenseIndicator.SetActive(false);
        Defending = DefendingLocal = DefendingRemote1 = DefendingRemote2 = false;
    }

    /// <summary>Stores the team's health. The bars follow at the next tick.</summary>
    public void SetHealth(float health, float totalHealth) => (Health, TotalHealth) = (health, totalHealth);
}
