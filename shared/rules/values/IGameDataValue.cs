/*
 * Gives access to the content behind a value whatever its concrete type.
 */
namespace OskelShared.Package.Rules;

public interface IGameDataValue : IValue
{
    /// <summary>
    /// Null when no content is set or its reference isn't loaded.
    /// </summary>
    GameData? AsGameData();
}
