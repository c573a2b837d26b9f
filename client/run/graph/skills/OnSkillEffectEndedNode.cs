namespace Trailvex.Client;

public class OnSkillEffectEndedNode() : SkillNode(SendSkillEffectAppliedDetailMessage.MessageType.OnCooldownStart);
