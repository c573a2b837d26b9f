/*
 * Lets code set or clear an owner, without reading it.
 */
namespace OskelShared.Package.Simulation;

public interface IMutableCharacterOwnership
{
    ICharacterContext? Owner { set; }
}
