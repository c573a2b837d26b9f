/*
 * Lists the kinds of location source that LocationController chooses between.
 */
namespace Trailvex.Client.Run;

public enum LocationSourceType
{
    None = 0,
    Default = 1,
    Mock = 2,
    IosNative = 3,
    AndroidFused = 4,
}
