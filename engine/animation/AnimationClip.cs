namespace Trailvex.Engine;

/// <summary>An animation that can be sampled at any time.</summary>
/// <param name="Length">In seconds.</param>
/// <param name="Sample">Sets the animated values for a time in seconds.</param>
public record AnimationClip(string Name, float Length, Action<float> Sample);
