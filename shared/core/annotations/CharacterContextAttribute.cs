/*
 * Fixes ContextType to ICharacterContext for the class, field or property it marks.
 */
namespace OskelShared.Package.Core;

public class CharacterContextAttribute() : ContextAttribute(typeof(ICharacterContext));
