/*
 * Triggers on the message that an attempted skill has failed.
 */
namespace Trailvex.Client.Run;

public class OnSkillEffectAttemptFailedNode() : SkillNode(SendSkillEffectAppliedDetailMessage.MessageType.OnSkillAttemptFailed);
