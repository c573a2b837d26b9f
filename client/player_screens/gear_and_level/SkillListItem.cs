/*
 * Fills a skill row, in either its full or its compact layout, from a skill's metadata and the
 * level of the player's gear. Setup is the entry point: it handles an empty slot and returns
 * early, or else writes the name, icon and pace, leaves the effect to ShowEffect and has the
 * description's placeholders replaced through ValueOf. The layout must have run first, since it
 * creates the labels and sets the flags that Setup reads. The static helpers only format text and
 * need no row.
 */
using Trailvex.Client.UI;

namespace Trailvex.Client.PlayerScreens;

/// <summary>A list row for one skill: its effect, activation pace, duration and cooldown.</summary>
public partial class SkillListItem : ListItem
{
    private static readonly ILog log = LogManager.GetLogger(nameof(SkillListItem));

    internal Sprite fastPaceSprite = null!;
    internal Sprite baselinePaceSprite = null!;
    internal Sprite slowPaceSprite = null!;
    internal Sprite noSkillSprite = null!;
    internal FigmaSwatch filledColor = null!;
    internal FigmaSwatch emptyColor = null!;

    internal Label nameText = null!;
    internal Image paceIcon = null!;
    internal Image icon = null!;
    internal Shape ground = null!;

    /// <summary>Whether this layout can show the next level's effect beside the current one.</summary>
    internal bool displaysUpgrades;
    internal SceneObject? effectArrow;
    internal Label? nextEffectText;

    /// <summary>In the large variant the name is not greyed out for an empty slot.</summary>
    internal bool isLargeVariant;

    internal bool usesTooltip;
    internal Label? tooltipName;
    internal SceneObject? tooltipRoot;

    // Null in the compact layout, like the labels below.
    internal Label? effectText;
    internal Label? maxTimeText;
    internal Label? unlimitedText;
    internal Label? cooldownText;
    internal Label? descriptionText;

    /// <summary>
    /// Set by each Setup; false for an empty slot, which has no skill name to show.
    /// </summary>
    private bool allowToolTip;

    public static string GetAbbrivatedEffectVerb(Effect.DisplayType displayType)
    {
        // A type without a case, such as the None that ShowEffect passes for a skill without a
        // display effect, is logged and yields an empty string, so the row is still drawn.
        switch (displayType)
        {
            case Effect.DisplayType.Damage:
                return "DMG";
            case Effect.DisplayType.Heal:
                return "REC";
            case Effect.DisplayType.Block:
                return "DEF";
            case Effect.DisplayType.Intervals:
                return "INTERVAL";
            default:
                log.Error($"Effect type {displayType} is not setup!");
                return "";
        }
    }

    /// <summary>Formats the skill's strength at a gear level: an amount, a blocked percentage or an interval.</summary>
    public static string GenerateSkillImpactForType(Skill skill, int level)
    {
        switch (skill.DisplayEffect?.DisplayStyle)
        {
            case Effect.DisplayType.Damage or Effect.DisplayType.Heal:
                return $"{skill.GetSkillImpact(level)}";
            case Effect.DisplayType.Block:
                // For a block, the skill impact is the fraction of damage that still gets through:
                // 0.65 becomes 100 - 65, shown as "35%".
                return $"{BlockedPercentage(skill, level)}%";
            case Effect.DisplayType.Intervals:
                return $"{skill.GetSkillInterval(level)}s";
            default:
                log.Error($"Effect type {skill.DisplayEffect?.EffectType} is not setup!");
                return "";
        }
    }

    /// <summary>The skill's description with this level's numbers in it.</summary>
    public static string GetLeveledSkillDescription(SkillMetadata skillMetadata, int level)
    {
        var text = skillMetadata.Skill!.Description ?? "";
        // The value is worked out only for placeholders that occur in the text, so a name without
        // a case in ValueOf logs its warning only when a description uses it. With a cooldown of 8
        // seconds, "[COOLDOWN]" becomes "8".
        foreach (var name in Skill.DescriptionParams)
        {
            var placeholder = $"[{name}]";
            if (text.Contains(placeholder, StringComparison.Ordinal))
                text = text.Replace(placeholder, ValueOf(name, skillMetadata, level), StringComparison.Ordinal);
        }

        return text;
    }

    /// <param name="skillMetadata">Null for an empty slot.</param>
    public void Setup(SkillMetadata? skillMetadata, InventoryItemInstance? itemInstance, bool showSeperator, bool showUpgrade)
    {
        // Rows are reused from a pool, so a tooltip left open by the previous use is closed first.
        if (usesTooltip)
            tooltipRoot?.SetActive(false);
        allowToolTip = skillMetadata != null;
        if (!isLargeVariant)
            nameText.Color = allowToolTip ? filledColor : emptyColor;
        // Metadata without a skill is drawn as an empty slot too.
        if (skillMetadata?.Skill is not { } skill)
        {
            (icon.Sprite, icon.Color, nameText.Text) = (noSkillSprite, emptyColor, "Empty");
            // An empty slot has no pace, so the row's index picks the sprite instead.
            paceIcon.Sprite = GetPaceSprite(Index);
            return;
        }

        var level = itemInstance.GetGearLevelOrOne();
        (icon.Sprite, ground.Style, nameText.Text) = (skill.Icon, ground.Style with { Fill = skill.Color }, skill.DisplayName);
        // Null-conditional assignments here and below skip the labels that the current layout
        // lacks, and their right-hand sides are then not evaluated either.
        tooltipName?.Text = skill.DisplayName;
        ShowEffect(skill, level, showUpgrade);
        // Whole seconds are cut, not rounded: 7.9 shows as "7s", and a missing duration as "0s".
        maxTimeText?.Text = skill.IsUnlimited ? "∞s" : WholeSeconds(skillMetadata.MaxDuration);
        unlimitedText?.SceneObject.SetActive(skill.IsUnlimited);
        cooldownText?.Text = WholeSeconds(skillMetadata.CooldownDuration);
        descriptionText?.Text = GetLeveledSkillDescription(skillMetadata, level);
        (paceIcon.Sprite, paceIcon.Color) = (GetPaceSprite(skillMetadata.ActivationPace), ColorOf(skillMetadata.ActivationPace));
    }

    public void ShowToolTip(bool show)
    {
        if (usesTooltip && allowToolTip)
            tooltipRoot?.SetActive(show);
    }

    /// <summary>
    /// Normal and Slow share one sprite, in line with the PACE placeholder, which prints Normal as
    /// Slow. Only the tint from ColorOf tells them apart.
    /// </summary>
    public Sprite GetPaceSprite(RunPace pace) => GetPaceSprite((int)pace);

    /// <param name="index">A <see cref="RunPace"/> value, or the row index of an empty slot.</param>
    public Sprite GetPaceSprite(int index) => index is (int)RunPace.Normal or (int)RunPace.Slow ? slowPaceSprite : fastPaceSprite;

    private void ShowEffect(Skill skill, int level, bool showUpgrade)
    {
        var style = skill.DisplayEffect?.DisplayStyle ?? Effect.DisplayType.None;
        var impact = GenerateSkillImpactForType(skill, level);
        effectText?.Text = $"{GetAbbrivatedEffectVerb(style)}: <b>{impact}</b>";
        if (!displaysUpgrades)
            return;
        // Without showUpgrade the next impact equals the current one, so the arrow and the second
        // label are hidden below. The formatted texts are compared, so a change lost in rounding
        // counts as none: "10" to "12" shows the arrow, "35%" to "35%" does not.
        var nextImpact = showUpgrade ? GenerateSkillImpactForType(skill, level + 1) : impact;
        var grows = nextImpact != impact;
        effectArrow?.SetActive(grows);
        nextEffectText?.SceneObject.SetActive(grows);
        nextEffectText?.Text = nextImpact;
    }

    private static string ValueOf(string name, SkillMetadata skillMetadata, int level)
    {
        // The values carry no unit, so the description itself has to supply "s" or "%". Only
        // IMPACT_PERCENTAGE uses level; the others come from the metadata, which should therefore
        // be gathered for the same level, as SkillListHandler.ShowSkills does.
        switch (name)
        {
            case "COOLDOWN":
                return Seconds(skillMetadata.CooldownDuration);
            case "MAX_TIME":
                return Seconds(skillMetadata.MaxDuration);
            case "IMPACT":
                return $"{skillMetadata.EffectAmount ?? 0}";
            case "PACE":
                return $"{(skillMetadata.ActivationPace == RunPace.Normal ? RunPace.Slow : skillMetadata.ActivationPace)}";
            case "IMPACT_PERCENTAGE":
                return $"{BlockedPercentage(skillMetadata.Skill!, level)}";
            case "INTERVAL":
                return Seconds(skillMetadata.EffectInterval);
            default:
                log.Warn($"[<b>{nameof(Skill)}</b>] {name} is not setup! Replacing with an empty string.");
                return "";
        }
    }

    /// <summary>The percentage of incoming damage that a blocking skill prevents.</summary>
    private static float BlockedPercentage(Skill skill, int level) => MathF.Round(100 - 100 * skill.GetSkillImpact(level), 2);

    /// <summary>
    /// Keeps fractions, so 7.5 seconds reads "7.5" in a description, while WholeSeconds gives "7s"
    /// on the card.
    /// </summary>
    private static string Seconds(TimeSpan? time) => $"{time?.TotalSeconds ?? 0}";
    private static string WholeSeconds(TimeSpan? time) => $"{(int)(time?.TotalSeconds ?? 0)}s";

    /// <summary>
    /// Slow and any value without an arm of its own get the last colour.
    /// </summary>
    private static Color ColorOf(RunPace pace) => pace switch
    {
        RunPace.Fast => Palette.CoralDeep,
        RunPace.Normal => Palette.SunEdge,
        _ => Palette.SkyDeep,
    };
}
