using Trailvex.Client.Matchmaking;
using Trailvex.Client.UI;

namespace Trailvex.Client.RunScreens;

/// <summary>How the team does: its health, who defends it, and what the others' skills are doing.</summary>
public class PartyDashboard : Dashboard
{
    /// <summary>Hurt, it falls first.</summary>
    public Image HealthBar = null!;

    /// <summary>Behind the health: follows it down.</summary>
    public Image DamageBar = null!;

    /// <summary>Behind the health: rises before it.</summary>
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

    /// <summary>Somebody on the team defends it.</summary>
    public bool Defending { get; set; }
    public bool DefendingLocal { get; set; }
    public bool DefendingRemote1 { get; set; }
    public bool DefendingRemote2 { get; set; }

    /// <summary>From 0 to 1.</summary>
    internal float HealthShare => TotalHealth == 0 ? 0 : Math.Clamp(Health / TotalHealth, 0, 1);

    public override void Initialize()
    {
        HealingBar.FillAmount = DamageBar.FillAmount = HealthBar.FillAmount = 1;
        DefenseIndicator.SetActive(false);
        Defending = DefendingLocal = DefendingRemote1 = DefendingRemote2 = false;
    }

    /// <summary>Shows with the next status.</summary>
    public void SetHealth(float health, float totalHealth) => (Health, TotalHealth) = (health, totalHealth);
}
