/*
 * Wraps the list of game modes in one JSON object, empty by default.
 */
namespace OskelShared.Package.Simulation;

public class GameModes : BaseJsonObject
{
    public List<GameMode> Entries { get; set; } = [];
}
