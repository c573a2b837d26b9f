namespace Trailvex.Engine;

/// <summary>What a layer of an <see cref="Animator"/> shows.</summary>
/// <param name="ShortNameHash">0 before its first clip.</param>
/// <param name="NormalizedTime">From 0 at the clip's start to 1 at its end.</param>
public record struct AnimatorState(int ShortNameHash, float NormalizedTime);
