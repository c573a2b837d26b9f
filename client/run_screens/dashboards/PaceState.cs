namespace Trailvex.Client.RunScreens;

/// <summary>The objects to show at one pace.</summary>
public record PaceState(RunPace RunPace, SceneObject[] Graphics);
