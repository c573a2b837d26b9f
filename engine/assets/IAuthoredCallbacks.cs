/*
 * Hooks for an object that converts its own fields around storage.
 */
namespace Trailvex.Engine;

public interface IAuthoredCallbacks
{
    void BeforeSave();
    void AfterLoad();
}
