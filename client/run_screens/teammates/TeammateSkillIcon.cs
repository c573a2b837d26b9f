namespace Trailvex.Client.RunScreens;

/// <summary>Shows a teammate's active skill, or else the teammate's gear.</summary>
public partial class TeammateSkillIcon : Component
{
    private const float FadeSeconds = 0.1f;

    private static readonly Color restingGround = new(0.7f, 0.7f, 0.7f);
    private static readonly Color restingIcon = Color.White.WithAlpha(0.5f);

    internal Image skillBG = null!;
    internal Image skillIcon = null!;
    internal CanvasGroup canvasGroup = null!;

    /// <summary>Shows the gear in its own colours while no skill runs: grey alone would look like a lost connection.</summary>
    internal CanvasGroup restingPicture = null!;
    internal Image gearPicture = null!;
    internal bool showGearIconWhenInactive = true;

    /// <summary>False until a skill or gear is set. <see cref="Show"/> does nothing until then.</summary>
    private bool hasBeenSet;

    /// <summary>Incremented for each skill or gear set, so that a stale picture load is dropped.</summary>
    private int pictureVersion;

    public void SetSkill(Skill skill, bool show)
    {
        pictureVersion++;
        skillBG.Color = skill.IconColor;
        skillIcon.Color = Color.White;
        skillIcon.Sprite = skill.Icon;
        restingPicture.Alpha = 0;
        hasBeenSet = true;
        if (show)
            Show();
    }

    /// <summary>Completes when the gear's picture has loaded.</summary>
    public async FrameTask SetGearAsync(Gear? gear, bool show)
    {
        skillBG.Color = restingGround;
        skillIcon.Color = restingIcon;
        var version = ++pictureVersion;
        var picture = gear?.ImageReference is { } reference ? await reference.LoadCached() : null;
        if (version != pictureVersion)
            return;
        skillIcon.Sprite = gearPicture.Sprite = picture;
        restingPicture.Alpha = 1;
        hasBeenSet = true;
        if (show)
            Show();
    }

    public void Show()
    {
        if (!hasBeenSet)
            return;
        canvasGroup.BlocksRaycasts = canvasGroup.Interactable = true;
        canvasGroup.TweenAlpha(1, FadeSeconds);
    }

    public void Hide()
    {
        canvasGroup.BlocksRaycasts = canvasGroup.Interactable = false;
        canvasGroup.TweenAlpha(0, FadeSeconds);
    }

    /// <summary>Hides the icon until a skill or gear is set again: the teammate has left.</summary>
    public void Clear()
    {
        pictureVersion++;
        hasBeenSet = false;
        Hide();
    }

    public void Toggle(bool on)
    {
        if (on)
            Show();
        else
            Hide();
    }

    protected override void OnEnable()
    {
        canvasGroup.BlocksRaycasts = canvasGroup.Interactable = false;
        canvasGroup.Alpha = 0;
    }

    protected override void OnDisable() => hasBeenSet = false;
}
