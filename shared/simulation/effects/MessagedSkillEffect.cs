using Newtonsoft.Json;

namespace OskelShared.Package.Simulation;

/// <summary>A skill effect that sends messages each time it is applied.</summary>
public class MessagedSkillEffect : SkillEffect
{
    [JsonIgnore, SkillEffectContext] public List<ITrigger> MessagesToSendWhenApplied = [];

    [JsonIgnore]
    public ITrigger<ISkillEffectContext>? MessageWhenEffectApplied => GenericMultiTrigger.GetSingleTrigger<ISkillEffectContext>(MessagesToSendWhenApplied);
}
