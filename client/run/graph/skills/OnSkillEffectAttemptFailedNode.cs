namespace Trailvex.Client;

public class OnSkillEffectAttemptFailedNode() : SkillNode(SendSkillEffectAppliedDetailMessage.MessageType.OnSkillAttemptFailed);
