namespace Trailvex.Engine;

/// <summary>A movement that can be shown at any moment.</summary>
/// <param name="Length">In seconds.</param>
/// <param name="Sample">Puts everything where it stands after so many seconds.</param>
public record AnimationClip(string Name, float Length, Action<float> Sample);
