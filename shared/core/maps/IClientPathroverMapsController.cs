/*
 * Gives shared code access to the client's queue of map actions.
 */
namespace OskelShared.Package.Core;

public interface IClientPathroverMapsController
{
    IClientMapActionQueueManager? ActionQueue { get; }
}
