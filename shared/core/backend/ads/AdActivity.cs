/*
 * Numbers the ad stages implicitly from 0, so reordering them changes their values.
 */
namespace OskelShared.Package.Core;

public enum AdActivity
{
    Opened,
    Closed,
    Start,
    End,
}
