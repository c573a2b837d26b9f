namespace Trailvex.Client;

public class OnSkillStillCoolingDownNode() : SkillNode(SendSkillEffectAppliedDetailMessage.MessageType.OnCoolingDown);
