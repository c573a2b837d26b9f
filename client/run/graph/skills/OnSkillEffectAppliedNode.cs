/*
 * Triggers on the message that a skill's effect was applied.
 */
namespace Trailvex.Client.Run;

public class OnSkillEffectAppliedNode() : SkillNode(SendSkillEffectAppliedDetailMessage.MessageType.OnSkillEffectApplied);
