namespace Trailvex.Client.Run;

/// <summary>The ways to get location fixes.</summary>
public enum LocationSourceType
{
    None = 0,
    Default = 1,
    Mock = 2,
    IosNative = 3,
    AndroidFused = 4,
}
