using Newtonsoft.Json;

namespace OskelShared.Package.Simulation;

/// <summary>What a piece of gear does in a battle while its condition holds: it warms up, acts and cools down.</summary>
[SkillContext]
public class Skill : GameData, IVantleMetadataProvider<SkillContext, SkillMetadata>, IAuthoredCheck
{
    /// <summary>The longest active time of an unlimited skill, in seconds.</summary>
    public const int UnlimitedSkillTime = 999;

    /// <summary>The placeholders that a skill's description may hold.</summary>
    public static string[] DescriptionParams { get; } = ["COOLDOWN", "MAX_TIME", "IMPACT", "PACE", "IMPACT_PERCENTAGE", "INTERVAL"];

    public bool EquipableByPlayer;
    [JsonIgnore, RequireSwitch] public SoundSwitch? NameSwitch;
    [JsonIgnore, RequireSwitch] public SoundSwitch? RemoteNameSwitch;
    [JsonIgnore, RequireSwitch] public SoundSwitch? MusicSwitch;
    [JsonIgnore] public SoundSwitch? ForecastedNameSwitch;
    [JsonIgnore] public string DisplayName = "";
    [JsonIgnore] public string Description = "";

    /// <summary>The effect whose numbers describe the skill on screen.</summary>
    [JsonIgnore] public SkillEffect? DisplayEffect;

    [JsonIgnore] public SkillSlot Slot = new();
    [JsonIgnore] public Sprite? Icon;
    [JsonIgnore] public Sprite? Background;
    [JsonIgnore] public Sprite? PortraitBackground;
    [JsonIgnore] public Color IconColor;
    [JsonIgnore] public Color Color = Color.White;

    public ICondition? ActiveCondition;

    [JsonIgnore] public List<ITrigger> AlwaysTriggers = [];
    [JsonIgnore] public List<ITrigger> OnStartWarmUpTriggers = [];
    [JsonIgnore] public List<ITrigger> OnCancelWarmingUpTriggers = [];
    [JsonIgnore] public List<ITrigger> OnSkillActivateTriggers = [];
    [JsonIgnore] public List<ITrigger> OnStartCoolingDownTriggers = [];
    [JsonIgnore] public List<ITrigger> OnCompletedCoolingDownTriggers = [];
    [JsonIgnore] public List<ITrigger> OnMaxUsesLimitReachedTriggers = [];
    [JsonIgnore] public List<ITrigger> OnSkillStillCoolingDownTriggers = [];

    public bool IsUnlimited;
    [NumericValue] public IValue? MaxTimeSecondsValue;
    [NumericValue] public IValue? WarmUpTimeSecondsValue;
    [NumericValue] public IValue? CooldownTimeSecondsValue;

    /// <summary>How often the skill may become active in one battle; 0 or less is no limit.</summary>
    [JsonIgnore] public int MaxUses;

    [JsonIgnore] public ITrigger<SkillContext>? Always => GenericMultiTrigger.GetSingleTrigger<SkillContext>(AlwaysTriggers);
    [JsonIgnore] public ITrigger<SkillContext>? OnStartWarmUp => GenericMultiTrigger.GetSingleTrigger<SkillContext>(OnStartWarmUpTriggers);
    [JsonIgnore] public ITrigger<SkillContext>? OnCancelWarmingUp => GenericMultiTrigger.GetSingleTrigger<SkillContext>(OnCancelWarmingUpTriggers);
    [JsonIgnore] public ITrigger<SkillContext>? OnSkillActivate => GenericMultiTrigger.GetSingleTrigger<SkillContext>(OnSkillActivateTriggers);
    [JsonIgnore] public ITrigger<SkillContext>? OnStartCoolingDown => GenericMultiTrigger.GetSingleTrigger<SkillContext>(OnStartCoolingDownTriggers);
    [JsonIgnore] public ITrigger<SkillContext>? OnCompletedCoolingDown => GenericMultiTrigger.GetSingleTrigger<SkillContext>(OnCompletedCoolingDownTriggers);
    [JsonIgnore] public ITrigger<SkillContext>? OnMaxUsesLimitReached => GenericMultiTrigger.GetSingleTrigger<SkillContext>(OnMaxUsesLimitReachedTriggers);
    [JsonIgnore] public ITrigger<SkillContext>? OnSkillStillCoolingDown => GenericMultiTrigger.GetSingleTrigger<SkillContext>(OnSkillStillCoolingDownTriggers);

    public virtual void GatherMetadata(SkillContext skillCtx, SkillMetadata metadata)
    {
        metadata.Skill = this;
        if (IsUnlimited)
        {
            metadata.MaxDuration = null;
            skillCtx.TotalTimeElapsed = TimeSpan.Zero;
        }
        else
        {
            metadata.MaxDuration = ReadDuration(MaxTimeSecondsValue, skillCtx);
            // A cooldown may depend on the active time used: it is described for a full use.
            skillCtx.TotalTimeElapsed = skillCtx.CurrentMaxActiveTime = metadata.MaxDuration ?? TimeSpan.Zero;
        }
        metadata.WarmupDuration = ReadDuration(WarmUpTimeSecondsValue, skillCtx);
        metadata.CooldownDuration = ReadDuration(CooldownTimeSecondsValue, skillCtx);
        (ActiveCondition as IVantleMetadataProvider<SkillContext, SkillMetadata>)?.GatherMetadata(skillCtx, metadata);
        (OnSkillActivate as IVantleMetadataProvider<SkillContext, SkillMetadata>)?.GatherMetadata(skillCtx, metadata);
    }

    public virtual SkillContext CreateNewContext(ICharacterContext contextOwner) => new() { TheSkill = this, Owner = contextOwner };

    public TimeSpan GetMaxTime(SkillContext skillCtx) => GetTimeFromValue(MaxTimeSecondsValue, skillCtx);
    public TimeSpan GetWarmUpTime(SkillContext skillCtx) => GetTimeFromValue(WarmUpTimeSecondsValue, skillCtx);
    public TimeSpan GetCooldownTime(SkillContext skillCtx) => GetTimeFromValue(CooldownTimeSecondsValue, skillCtx);

    /// <summary>Zero for null and for a value that can't be evaluated against a skill.</summary>
    public static TimeSpan GetTimeFromValue(IValue? value, SkillContext skillCtx) =>
        value is IValue<SkillContext> seconds ? Durations.FromSeconds(((INumericValue)seconds.ProvideValue(skillCtx)!).AsDouble()) : TimeSpan.Zero;

    /// <summary>The health or the factor that screens show for the skill at a level of its gear.</summary>
    public float GetSkillImpact(int level) => DisplayEffect switch
    {
        CharacterHealthSkillEffect effect => SkillsIValueToFloat(effect.AmountValue, level),
        HealthChangeModifier modifier => SkillsIValueToFloat(modifier.MultiplierValue, level),
        _ => 0,
    };

    /// <summary>The seconds between two impacts that screens show for the skill at a level of its gear.</summary>
    public float GetSkillInterval(int level)
    {
        switch (DisplayEffect)
        {
            case null:
                return 0;
            case CharacterHealthSkillEffect effect:
                return SkillsIValueToFloat(effect.SecondsIntervalValue, level);
            case HealthChangeModifier:
                return SkillsIValueToFloat(MaxTimeSecondsValue, level);
            default:
                EngineLog.Write(
                    LogKind.Warning,
                    $"[<b>Skill</b>] Cannot get the interval of {DisplayEffect.GetType().Name}! This is probably because that effect doesn't operate on "
                    + "intervals or it isn't supported! (Click this message to select the object in question)",
                    this);
                return 0;
        }
    }

    /// <summary>Reads a value without a battle. A table of gear levels is read by position, the first row for level 1.</summary>
    public static float SkillsIValueToFloat(IValue? value, int level)
    {
        if (value is not ValueBasedOnGearLevel table)
            return value is INumericValue number ? number.AsFloat() : 0;
        if (table.Entries is null or [])
            throw new ArgumentException("A value based on the gear's level needs at least one entry.", nameof(value));
        return ((INumericValue)table.Entries[Math.Clamp(level - 1, 0, table.Entries.Count - 1)].Value!).AsFloat();
    }

    /// <summary>Sets an unlimited skill's active time to the maximum. Always returns true.</summary>
    public bool ValidateMaxTimeWhenShouldBeUnlimited(bool shouldBeUnlimited)
    {
        if (shouldBeUnlimited)
            MaxTimeSecondsValue = new IntValue(UnlimitedSkillTime);
        return true;
    }

    public IEnumerable<string> Check()
    {
        if (IsUnlimited && MaxTimeSecondsValue is not IntValue { Value: UnlimitedSkillTime })
            yield return $"An unlimited skill needs the IntValue {UnlimitedSkillTime} as its {nameof(MaxTimeSecondsValue)}.";
    }

    private static TimeSpan? ReadDuration(IValue? value, SkillContext skillCtx) =>
        ((IValue<SkillContext>?)value)?.ProvideValue(skillCtx) is INumericValue seconds ? Durations.FromSeconds(seconds.AsFloat()) : null;

    /// <summary>The skill's position on the dashboard, and the pace that activates it.</summary>
    public class SkillSlot
    {
        public enum Slot { Left, Center, Right }

        public enum PrimarySkillCondition { None, PaceSlow, PaceBaseline, PaceFast }

        public Slot DisplaySlot;
        public PrimarySkillCondition SkillCondition;
        public Sprite? ConditionGraphic;
    }
}
