/*
 * Describes one change in a skill's use: its state before and now, its timings, its impact and the
 * gear and skills involved. Gear and skills travel as ids, each held in a ContentLink, and the
 * properties left out of the JSON resolve those links to content. The flags at the end are derived
 * from TitleId and the two states.
 */
using Newtonsoft.Json;

namespace OskelShared.Package.Model.Multiplayer.Common;

/// <summary>What a skill has just done.</summary>
public class SkillEffectAppliedDetail : BaseJsonObject
{
    /// <summary>
    /// The id setters write into these links and Gear, Skill and NextSkill read the same links, so
    /// an id and its content belong together.
    /// </summary>
    private ContentLink<Gear> gear;
    private ContentLink<Skill> skill;
    private ContentLink<Skill> nextSkill;

    public SendSkillEffectAppliedDetailMessage.MessageType Message { get; set; }

    /// <summary>The player; empty for an enemy's skill.</summary>
    public string? TitleId { get; set; }

    public string? GearId
    {
        get => gear.Id;
        set => gear.Id = value;
    }

    public string? SkillId
    {
        get => skill.Id;
        set => skill.Id = value;
    }

    public SkillContext.State CurrentState { get; set; }
    public SkillContext.State PreviousState { get; set; }
    public TimeSpan TotalTimeElapsed { get; set; }
    public TimeSpan MaxActiveTime { get; set; }
    public TimeSpan WarmUpTime { get; set; }
    public TimeSpan CooldownTime { get; set; }
    public float TotalImpact { get; set; }
    public float LastImpact { get; set; }
    public int TimesUsed { get; set; }
    public IEffectContext? EffectContext { get; set; }

    public string? NextSkillId
    {
        get => nextSkill.Id;
        set => nextSkill.Id = value;
    }

    [JsonIgnore] public Gear? Gear => gear.Content;
    [JsonIgnore] public Skill? Skill => skill.Content;
    [JsonIgnore] public Skill? NextSkill => nextSkill.Content;
    [JsonIgnore] public bool IsNpc => string.IsNullOrEmpty(TitleId);
    /// <summary>
    /// On a change from WarmUp to Active this is true and IsInProgress false. In a later message
    /// with Active as both states, both are true.
    /// </summary>
    [JsonIgnore] public bool IsStarted => CurrentState == SkillContext.State.Active;

    /// <summary>False in the first message after the warm-up.</summary>
    [JsonIgnore] public bool IsInProgress => IsStarted && PreviousState != SkillContext.State.WarmUp;
}
