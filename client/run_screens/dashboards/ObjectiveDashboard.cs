using System.Numerics;
using Trailvex.Client.Run;
using Trailvex.Client.UI;

namespace Trailvex.Client.RunScreens;

/// <summary>What the team faces: a Raider with its health, something to do with its time, or a story.</summary>
public class ObjectiveDashboard : Dashboard
{
    private static readonly Vector2 shakeStrength = new(20, 20);
    private static readonly Vector2 damagePlace = new(396, -236);
    private static readonly Vector2 damageJump = new(0, 24);

    /// <summary>Shakes when the enemy is hit.</summary>
    public SceneObject ObjectiveContainer = null!;

    // Three places for a picture, which cover each other.
    public Image StartEndPortrait = null!;
    public Image EnemyPortrait = null!;
    public Image ObjectivePortrait = null!;

    public Label EnemyTitle = null!;
    public Label EnemySubtitle = null!;
    public SceneObject EnemyHealthContainer = null!;
    public Image EnemyHealthBar = null!;

    /// <summary>Behind the health: follows it down.</summary>
    public Image EnemyHealthTrail = null!;

    public FightOutcome Outcome = null!;

    /// <summary>The name of a story or a collection.</summary>
    public Label ObjectiveHeading = null!;

    public Label ObjectiveTitle = null!;
    public Label ObjectiveSubtitle = null!;
    public SceneObject ObjectiveProgressContainer = null!;
    public Image ObjectiveProgressBar = null!;

    public SceneObject DefenseIndicator = null!;
    public Graphic EnemyBackground = null!;
    public Graphic DamageImage = null!;

    /// <summary>How much a hit has taken.</summary>
    public Label DamageText = null!;
    public CanvasGroup DamageNumber = null!;
    public Color DefenseBG;
    public Color NormalBG;

    /// <summary>The samples of the player's pace that the run has taken so far, and their sum in minutes a kilometre.</summary>
    public IntReference BaselineSamples = null!;
    public FloatReference BaselineSum = null!;

    public float MinHealthFill;
    public float MaxHealthFill = 1;
    public float MinTimeFill;
    public float MaxTimeFill = 1;

    /// <summary>How the time bar runs down.</summary>
    public Curve TimerSpeed = null!;

    /// <summary>None between objectives.</summary>
    public BaseObjective? Objective;

    public ObjectiveDashboard() =>
        (BetweenObjectives, Timed, InBattle) = (new ObjectiveBetweenEncounters(this), new ObjectiveTimed(this), new ObjectiveInBattle(this));

    public DashboardState BetweenObjectives { get; }
    public DashboardState Timed { get; }
    public DashboardState InBattle { get; }

    /// <summary>A skill of the enemy is at work.</summary>
    public bool EnemyShouldAnimate { get; set; }
    public float EnemyHealth { get; set; }
    public float TotalHealth { get; set; }
    public int ObjectivesCompleted { get; set; }

    /// <summary>The objective was completed.</summary>
    public bool Success { get; set; }

    /// <summary>The enemy defends itself.</summary>
    public bool Defending { get; set; }

    /// <summary>What the team has collected for the objective.</summary>
    public int ObjectiveProgressCounter { get; set; }

    /// <summary>From 0 to 1.</summary>
    internal float HealthShare => TotalHealth == 0 ? 0 : Math.Clamp(EnemyHealth / TotalHealth, 0, 1);

    public override void Initialize()
    {
        ClearEnemyTexts();
        ClearObjectiveTexts();
        SetObjectivePortrait(null);
        Outcome.Hide();
        ObjectivesCompleted = 0;
        ResetHealthBar();
        EnemyHealthContainer.SetActive(false);
        ResetObjectiveProgressBar();
        ObjectiveProgressContainer.SetActive(false);
        Success = Defending = false;
    }

    /// <summary>Shows with the next status.</summary>
    public void SetHealth(float health, float totalHealth) => (EnemyHealth, TotalHealth) = (health, totalHealth);

    public void ResetHealthBar() => EnemyHealthBar.FillAmount = EnemyHealthTrail.FillAmount = 1;
    public void ResetObjectiveProgressBar() => ObjectiveProgressBar.FillAmount = 1;

    /// <summary>Shows the picture in the place that goes with the objective; none clears all places.</summary>
    public void SetObjectivePortrait(Sprite? portrait)
    {
        if (!portrait.Exists())
        {
            StartEndPortrait.SceneObject.SetActive(false);
            EnemyPortrait.SceneObject.SetActive(false);
            ObjectivePortrait.SceneObject.SetActive(false);
        }
        else if (Objective?.Layout.HasFlag(ObjectiveLayout.CenterImage) == true)
        {
            var place = Objective switch
            {
                EnemyObjective => EnemyPortrait,
                IntroObjective or OutroObjective => StartEndPortrait,
                _ => ObjectivePortrait,
            };
            place.Sprite = portrait;
            place.SceneObject.SetActive(true);
        }
        else
        {
            EnemyPortrait.SceneObject.SetActive(false);
            ObjectivePortrait.SceneObject.SetActive(false);
        }
    }

    internal void ClearEnemyTexts() => EnemyTitle.Text = EnemySubtitle.Text = "";
    internal void ClearObjectiveTexts() => ObjectiveHeading.Text = ObjectiveTitle.Text = ObjectiveSubtitle.Text = "";

    /// <summary>The panel shakes, a flash fades over it, and the number jumps up.</summary>
    internal void ShowHit(float lost, float fill)
    {
        Tween.Kill(DamageImage);
        Tween.Kill(ObjectiveContainer.Transform);
        ObjectiveContainer.Transform.Shake(0.5f, shakeStrength);
        DamageImage.Color = DamageImage.Color.WithAlpha(1);
        DamageImage.TweenAlpha(0, 1);
        EnemyHealthTrail.TweenFill(fill, 0.4f).SetDelay(0.2f);
        if (lost < 1)
            return;

        Tween.Kill(DamageNumber);
        Tween.Kill(DamageNumber.Transform);
        DamageText.Text = $"{lost:0}";
        DamageNumber.Alpha = 1;
        DamageNumber.Transform.AnchoredPosition = damagePlace;
        DamageNumber.Transform.TweenAnchored(damagePlace + damageJump, 0.6f);
        DamageNumber.TweenAlpha(0, 0.6f).SetEase(Ease.InQuad);
    }
}
