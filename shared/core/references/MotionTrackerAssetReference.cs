/*
 * Caches a DefaultMotionTracker without registering it for the content registry's cleanup.
 */
namespace OskelShared.Package.Core;

public class MotionTrackerAssetReference(string guid) : AssetReferenceCached<DefaultMotionTracker>(guid);
