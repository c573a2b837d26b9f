/*
 * Lets code set or clear the game, without reading it.
 */
namespace OskelShared.Package.Simulation;

public interface IMutableGameContextOwnership
{
    IGameContext? GameContext { set; }
}
