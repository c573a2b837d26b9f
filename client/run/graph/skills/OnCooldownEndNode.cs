/*
 * Triggers on the message that a skill's cooldown has ended.
 */
namespace Trailvex.Client.Run;

public class OnCooldownEndNode() : SkillNode(SendSkillEffectAppliedDetailMessage.MessageType.OnCooldownEnd);
