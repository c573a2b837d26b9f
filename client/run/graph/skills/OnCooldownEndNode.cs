namespace Trailvex.Client;

public class OnCooldownEndNode() : SkillNode(SendSkillEffectAppliedDetailMessage.MessageType.OnCooldownEnd);
