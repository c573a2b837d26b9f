/*
 * Lets callers read whether something is attacking; EnemyNpcContext recomputes it on each update.
 */
namespace OskelShared.Package.Simulation;

public interface IAttacker
{
    bool Attacking { get; }
}
