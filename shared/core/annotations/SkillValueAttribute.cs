/*
 * Sets BaseValueType to SkillValue; like its base, it marks fields and properties.
 */
namespace OskelShared.Package.Core;

public class SkillValueAttribute() : ValueTypeAttribute(typeof(SkillValue));
