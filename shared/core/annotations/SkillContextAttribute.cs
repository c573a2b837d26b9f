/*
 * Fixes ContextType to SkillContext, where SkillEffectContextAttribute names ISkillEffectContext
 * instead.
 */
namespace OskelShared.Package.Core;

public class SkillContextAttribute() : ContextAttribute(typeof(SkillContext));
