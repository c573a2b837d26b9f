using System.Numerics;
using Trailvex.Client.Run;
using Trailvex.Client.UI;

namespace Trailvex.Client.RunScreens;

/// <summary>The top of the battle screen: an enemy with its health bar, a timed objective, or a story message.</summary>
public class ObjectiveDashboard : Dashboard
{
    private static readonly Vector2 shakeStrength = new(20, 20);
    private static readonly Vector2 damagePlace = new(396, -236);
    private static readonly Vector2 damageJump = new(0, 24);

    /// <summary>Shakes when the enemy is hit.</summary>
    public SceneObject ObjectiveContainer = null!;

    // Three portraits overlap: this one for intros and outros, one for enemies, one for other objectives.
    public Image StartEndPortrait = null!;
    public Image EnemyPortrait = null!;
    public Image ObjectivePortrait = null!;

    public Label EnemyTitle = null!;
    public Label EnemySubtitle = null!;
    public SceneObject EnemyHealthContainer = null!;
    public Image EnemyHealthBar = null!;

    /// <summary>Drawn behind the health bar, and lags behind it after a hit.</summary>
    public Image EnemyHealthTrail = null!;

    public FightOutcome Outcome = null!;

    /// <summary>The heading of an exposition or collection objective.</summary>
    public Label ObjectiveHeading = null!;

    public Label ObjectiveTitle = null!;
    public Label ObjectiveSubtitle = null!;
    public SceneObject ObjectiveProgressContainer = null!;
    public Image ObjectiveProgressBar = null!;

    public SceneObject DefenseIndicator = null!;
    public Graphic EnemyBackground = null!;
    public Graphic DamageImage = null!;

    /// <summary>The damage number of the last hit.</summary>
    public Label DamageText = null!;
    public CanvasGroup DamageNumber = null!;
    public Color DefenseBG;
    public Color NormalBG;

    /// <summary>The number of pace samples taken so far. <see cref="BaselineSum"/> is their sum, in minutes per kilometre.</summary>
    public IntReference BaselineSamples = null!;
    public FloatReference BaselineSum = null!;

    public float MinHealthFill;
    public float MaxHealthFill = 1;
    public float MinTimeFill;
    public float MaxTimeFill = 1;

    /// <summary>The easing curve of the time bar.</summary>
    public Curve TimerSpeed = null!;

    /// <summary>Null between objectives.</summary>
    public BaseObjective? Objective;

    public ObjectiveDashboard() =>
        (BetweenObjectives, Timed, InBattle) = (new ObjectiveBetweenEncounters(this), new ObjectiveTimed(this), new ObjectiveInBattle(this));

    public DashboardState BetweenObjectives { get; }
    public DashboardState Timed { get; }
    public DashboardState InBattle { get; }

    /// <summary>True while an enemy skill is active.</summary>
    public bool EnemyShouldAnimate { get; set; }
    public float EnemyHealth { get; set; }
    public float TotalHealth { get; set; }
    public int ObjectivesCompleted { get; set; }

    /// <summary>True when the last objective was completed.</summary>
    public bool Success { get; set; }

    /// <summary>True while the enemy blocks.</summary>
    public bool Defending { get; set; }

    /// <summary>The number of items that the team has collected for the current objective.</summary>
    public int ObjectiveProgressCounter { get; set; }

    /// <summary>True after a reconnect, when the team may have collected items without a message to this player.</summary>
    public bool MayMissItems { get; set; }

    /// <summary>The enemy's health, from 0 to 1.</summary>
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

    /// <summary>Stores the enemy's health. The bar follows at the next tick.</summary>
    public void SetHealth(float health, float totalHealth) => (EnemyHealth, TotalHealth) = (health, totalHealth);

    public void ResetHealthBar() => EnemyHealthBar.FillAmount = EnemyHealthTrail.FillAmount = 1;
    public void ResetObjectiveProgressBar() => ObjectiveProgressBar.FillAmount = 1;

    /// <summary>Shows the sprite in the portrait for the current objective's type. Null hides all portraits.</summary>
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

    /// <summary>Plays the hit effects: a shake, a flash, the health trail and a rising damage number.</summary>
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
