namespace Trailvex.Client.RunScreens;

/// <summary>What shows while somebody runs at a pace.</summary>
public record PaceState(RunPace RunPace, SceneObject[] Graphics);
