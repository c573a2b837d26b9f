/*
 * Triggers on the message that a skill has started.
 */
namespace Trailvex.Client.Run;

public class OnSkillEffectStartedNode() : SkillNode(SendSkillEffectAppliedDetailMessage.MessageType.OnSkillStart);
