namespace Trailvex.Client;

public class OnSkillEffectAppliedNode() : SkillNode(SendSkillEffectAppliedDetailMessage.MessageType.OnSkillEffectApplied);
