/*
 * Adds a skill icon and a colour strip to the base team slot. Fill and Empty switch the icon's
 * overlay with the slot's occupant, and Set then follows the skill's start and end.
 */
using Trailvex.Client.Matchmaking;

namespace Trailvex.Client.RunScreens;

/// <summary>A team slot in the battle screen that shows the player's active skill and takes its colour.</summary>
public partial class RunningPlayerListItem_SkillDisplay : RunningPlayerListItem
{
    private const float FadeSeconds = 0.1f;

    internal SceneObject skillOverlay = null!;
    internal TeammateSkillIcon skillIcon = null!;
    internal Graphic tint = null!;
    internal Color inactiveGray;

    public void Set(SkillEffectAppliedDetail detail)
    {
        // Needs both a start and a skill. An end event, or a start whose Skill is null, fades back
        // to grey.
        if (detail is { IsStarted: true, Skill: { } skill })
        {
            skillIcon.SetSkill(skill, show: true);
            tint.TweenColor(skill.Color, FadeSeconds);
        }
        else
        {
            skillIcon.Hide();
            tint.TweenColor(inactiveGray, FadeSeconds);
        }
    }

    public override FrameTask Fill(
        string id, string? name, Role? role, Gear? gear, int level, GearNftDetails? gearNft, bool isReady, bool allowChangeGear)
    {
        skillOverlay.SetActive(true);
        // Not awaited, so the colour below is set as soon as the base call returns its task, which
        // the caller can await.
        var filling = base.Fill(id, name, role, gear, level, gearNft, isReady, allowChangeGear);
        Playstyle.Color = Level.Color; // a role's own colour can't be read on dark
        return filling;
    }

    public override void Empty(EmptyMode displayMode)
    {
        base.Empty(displayMode);
        skillOverlay.SetActive(false);
    }

    /// <summary>
    /// Set at once, without a tween, so that a reused slot doesn't open in the last skill's colour.
    /// </summary>
    protected override void OnDisable() => tint.Color = inactiveGray;
}
