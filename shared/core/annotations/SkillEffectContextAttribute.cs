/*
 * Fixes ContextType to ISkillEffectContext for the class, field or property it marks.
 */
namespace OskelShared.Package.Core;

public class SkillEffectContextAttribute() : ContextAttribute(typeof(ISkillEffectContext));
