/*
 * Names the points where waits complete; the values index FrameContext's wait lists.
 */
namespace Trailvex.Engine;

public enum FrameStep { Update, LateUpdate, EndOfFrame }
