/*
 * Lets the registry release a reference registered with it; the returned task can be awaited.
 */
namespace OskelShared.Package.Core;

public interface IGameDataAssetReferenceCached
{
    FrameTask ReleaseCached();
}
