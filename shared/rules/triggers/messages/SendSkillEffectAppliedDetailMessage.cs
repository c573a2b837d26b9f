/*
 * Takes a snapshot of a skill and its owner and sends it as one message. The skill comes from the
 * firing context through ContextOwners, and the owner from the skill; both must exist. Fire fills
 * in the data, and SendMessage delivers it according to Broadcast.
 */
namespace OskelShared.Package.Rules;

/// <summary>Sends a skill's current state and effect.</summary>
public class SendSkillEffectAppliedDetailMessage : SendMessageTrigger, IFiredIn<SkillContext>, IFiredIn<ISkillEffectContext>
{
    /// <summary>
    /// The numbers follow the order of the members, so inserting one in the middle changes those
    /// after it.
    /// </summary>
    public enum MessageType
    {
        None, OnWarmUpStart, OnWarmUpCancel, OnSkillStart, OnCooldownStart, OnCooldownEnd, OnMaxUsesReached, OnCoolingDown,
        OnSkillEffectApplied, OnSkillEndForecast, OnSkillAttemptFailed,
    }

    public MessageType Message;

    /// <summary>The effect that the message is about; ignored when an effect fires this trigger.</summary>
    [HideIfContext(typeof(ISkillEffectContext))] public SkillEffect? Effect;

    /// <summary>Holds the skill that comes next.</summary>
    [DynamicContext] public VariableDefinition? NextSkill;

    protected internal override void Fire<C>(C context)
    {
        var skill = ContextOwners.SkillOf(context)!;
        var owner = skill.Owner!;
        // An effect that fires the trigger supplies its own context; otherwise Effect, if set,
        // creates a new one for the skill. Missing gear, a non-player owner or an absent next
        // skill gives an empty string.
        SendMessage(owner, new SkillEffectAppliedDetail
        {
            Message = Message,
            TitleId = (owner as IPlayerContext)?.TitleEntityId ?? "",
            GearId = owner.Equipment is [var gear, ..] ? gear.GearId : "",
            SkillId = skill.SkillId,
            CurrentState = skill.CurrentState,
            PreviousState = skill.PreviousState,
            TotalTimeElapsed = skill.TotalTimeElapsed,
            MaxActiveTime = skill.CurrentMaxActiveTime,
            WarmUpTime = skill.CurrentWarmUpTime,
            CooldownTime = skill.CurrentCooldownTime,
            TotalImpact = skill.TotalImpact,
            LastImpact = skill.LastImpact,
            TimesUsed = skill.TimesUsed,
            EffectContext = context as ISkillEffectContext ?? Effect?.CreateNewContext(skill),
            NextSkillId = NextSkill is not null && owner.GetValue(NextSkill) is SkillValue next ? next.TheValue?.Id ?? "" : "",
        });
    }
}
