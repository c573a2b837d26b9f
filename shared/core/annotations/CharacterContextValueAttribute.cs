/*
 * Sets BaseValueType to CharacterContextValue; NameOfTypeProvider stays null.
 */
namespace OskelShared.Package.Core;

public class CharacterContextValueAttribute() : ValueTypeAttribute(typeof(CharacterContextValue));
