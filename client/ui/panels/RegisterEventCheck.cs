namespace Trailvex.Client.UI;

/// <summary>Error reporting for components that support only some values of <see cref="RegisterEvent"/>.</summary>
internal static class RegisterEventCheck
{
    public const string Unsupported = "This event type is not supported. You'll need to add support.";

    public static void Report(Component component, string errorMessage) => EngineLog.Write(LogKind.Error, $"{component.Name}: {errorMessage}", component);
}
