/*
 * Names the answers to an attack modal. None is the default, held until a button is pressed.
 */
namespace Trailvex.Client.Map;

public enum EAttackObstacleModalResult
{
    None = 0,
    Attack = 1,
    Cancelled = 2,
}
