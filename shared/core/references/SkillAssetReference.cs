/*
 * Refers to a Skill, registered for cleanup when its load begins.
 */
namespace OskelShared.Package.Core;

public class SkillAssetReference(string guid) : GameDataAssetReferenceCached<Skill>(guid);
