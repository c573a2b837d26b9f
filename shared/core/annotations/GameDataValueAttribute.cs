/*
 * Sets BaseValueType to the interface IGameDataValue rather than to one class.
 */
namespace OskelShared.Package.Core;

public class GameDataValueAttribute() : ValueTypeAttribute(typeof(IGameDataValue));
