using PrimarySkillCondition = OskelShared.Package.Simulation.Skill.SkillSlot.PrimarySkillCondition;

namespace Trailvex.Client.RunScreens;

/// <summary>One skill slot of the player dashboard, and the pace band beside it.</summary>
public class SkillDisplay
{
    public Image Icon = null!;

    /// <summary>Shown while the skill is active, or ready at the current pace.</summary>
    public Graphic ActiveBorder = null!;

    /// <summary>Shown while the skill cools down and the current pace is the one that activates it.</summary>
    public Graphic CooldownBorder = null!;

    /// <summary>Drains while the skill runs and fills again while it cools down.</summary>
    public Image Fill = null!;

    public Image StatusIcon = null!;
    public Graphic? ActiveBackground;
    public Label SkillNameText = null!;
    public Image PaceSign = null!;
    public Color PaceColor;

    // The needle's y positions for the band's lowest, middle and highest speed, and the band's upper edge.
    public float Bottom;
    public float Middle;
    public float Top;
    public float UpperBound;

    // In km/h.
    public float SpeedFloor;
    public float SpeedMiddle;
    public float SpeedCeiling;

    public bool Defined;
    public bool CoolingDown;
    public PrimarySkillCondition SkillCondition;
    public Tween? Animation;

    /// <summary>Resets the slot to show no skill.</summary>
    public void Initialize(Color passiveTint, Color iconTint, Sprite defaultIcon)
    {
        Show(ActiveBorder, false);
        Show(CooldownBorder, false);
        (Fill.FillAmount, Fill.Color) = (1, passiveTint);
        Show(Fill, false);
        StopAnimation();
        Show(StatusIcon, false);
        Show(ActiveBackground, false);
        (Icon.Color, Icon.Sprite, SkillNameText.Color) = (iconTint, defaultIcon, iconTint);
        PaceSign.Color = PaceColor;
        (Defined, CoolingDown) = (false, false);
    }

    /// <summary>Tweens the fill linearly, because it shows the time left.</summary>
    public void Animate(float fill, TimeSpan time) => Animation = new Sequence().Append(Fill.TweenFill(fill, (float)time.TotalSeconds).SetEase(Ease.Linear));

    public void StopAnimation()
    {
        Animation?.Kill();
        Animation = null;
    }

    internal static void Show(Graphic? graphic, bool shown) => graphic?.SceneObject.SetActive(shown);
}
