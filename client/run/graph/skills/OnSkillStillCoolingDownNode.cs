/*
 * Triggers on the message that a skill is cooling down.
 */
namespace Trailvex.Client.Run;

public class OnSkillStillCoolingDownNode() : SkillNode(SendSkillEffectAppliedDetailMessage.MessageType.OnCoolingDown);
