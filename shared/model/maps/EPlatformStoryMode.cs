/*
 * Lists the forms of a platform's story. Test has the highest int value, so modes added after
 * PrivateMessage don't collide with it.
 */
namespace OskelShared.Package.Model.PathroverMaps;

public enum EPlatformStoryMode { None, Transcript, Report, PrivateMessage, Test = int.MaxValue }
