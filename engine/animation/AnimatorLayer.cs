namespace Trailvex.Engine;

/// <summary>A set of an animator's clips, only one of which plays at a time.</summary>
internal sealed class AnimatorLayer
{
    private AnimationClip? clip;
    private int hash;
    private bool isPlaying;
    private int startFrame;

    public Dictionary<int, AnimationClip> Clips { get; } = [];

    /// <summary>Seconds into the current clip.</summary>
    public float Time
    {
        get;
        set => field = Math.Clamp(value, 0, clip?.Length ?? 0);
    }

    public AnimatorState State => clip == null ? default : new(hash, clip.Length > 0 ? Time / clip.Length : 1);

    public bool IsPlaying(int stateHash) => isPlaying && hash == stateHash;

    public void Start(int stateHash)
    {
        (clip, hash, isPlaying, startFrame) = (Clips[stateHash], stateHash, true, Engine.Time.Frame);
        Time = 0;
        Sample();
    }

    public void Sample()
    {
        if (isPlaying)
            clip?.Sample(Time);
    }

    /// <summary>Advances by one frame. False when no clip is playing.</summary>
    public bool Advance()
    {
        if (!isPlaying)
            return false;
        Time += TweenStep.SecondsSince(startFrame);
        var shown = clip!;
        if (Time >= shown.Length)
            isPlaying = false; // cleared before sampling, which may start the next clip
        shown.Sample(Time);
        return true;
    }
}
