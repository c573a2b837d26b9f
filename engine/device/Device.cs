namespace Trailvex.Engine;

/// <summary>The phone: filled by the program or the test host before the first scene.</summary>
public static class Device
{
    public static IPermissions Permissions { get; set; } = null!;
}
