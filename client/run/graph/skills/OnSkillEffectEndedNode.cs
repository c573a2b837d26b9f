/*
 * Triggers on OnCooldownStart: the cooldown's start marks the effect's end.
 */
namespace Trailvex.Client.Run;

public class OnSkillEffectEndedNode() : SkillNode(SendSkillEffectAppliedDetailMessage.MessageType.OnCooldownStart);
