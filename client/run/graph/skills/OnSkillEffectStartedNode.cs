namespace Trailvex.Client;

public class OnSkillEffectStartedNode() : SkillNode(SendSkillEffectAppliedDetailMessage.MessageType.OnSkillStart);
