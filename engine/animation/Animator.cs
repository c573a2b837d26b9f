namespace Trailvex.Engine;

/// <summary>Plays named clips, one at a time on each layer.</summary>
public class Animator : Component
{
    /// <summary>True from its first activation on.</summary>
    public bool IsInitialized => throw new NotImplementedException();

    public void Add(AnimationClip clip, int layer = 0) => throw new NotImplementedException();

    /// <summary>Plays a clip from its start, unless it is playing already. Without a layer, on the first one that holds it.</summary>
    public void Play(int stateHash, int layer = -1) => throw new NotImplementedException();

    /// <summary>Plays the clip of that name from its start.</summary>
    public void SetTrigger(string name) => throw new NotImplementedException();

    public AnimatorState GetState(int layer) => throw new NotImplementedException();
    public static int Hash(string name) => throw new NotImplementedException();

    public bool IsPlaying(string name) => throw new NotImplementedException();

    /// <summary>Moves all playing clips to that moment. The picture follows with <see cref="Sample"/>.</summary>
    public void SetTime(float seconds) => throw new NotImplementedException();

    /// <summary>Shows the playing clips as they are now, for stepping by hand while the component is disabled.</summary>
    public void Sample() => throw new NotImplementedException();
}
