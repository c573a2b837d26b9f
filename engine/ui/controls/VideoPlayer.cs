namespace Trailvex.Engine;

/// <summary>Plays a <see cref="VideoClip"/> on an image, and stops on its last frame.</summary>
public class VideoPlayer : Component
{
    private float time;

    public VideoClip? Clip { get; set; }

    /// <summary>The image that shows the frames. Defaults to the one on the same object.</summary>
    public Image? Target { get => field ??= GetComponent<Image>(); set; }

    /// <summary>The sound object that plays the clip's sound; when null, the player's own object.</summary>
    public SceneObject? AudioSource { get; set; }

    /// <summary>The clip's length in seconds; 0 when there is none.</summary>
    public double Length => Clip?.Length ?? 0;

    public bool IsPlaying { get; private set; }

    /// <summary>Plays from the start.</summary>
    public void Play()
    {
        if (Clip is not { Frames.Count: > 0 })
            return;
        (IsPlaying, time) = (true, 0);
        Show();
        if (Clip.Sound != null)
            SoundEngine.Post(Clip.Sound, AudioSource ?? SceneObject);
    }

    public void Stop() => IsPlaying = false;

    protected override void Update()
    {
        if (!IsPlaying)
            return;
        GameLoop.Main?.KeepMoving();
        time += Time.UnscaledDelta;
        if (Clip == null || time >= Length)
            Stop();
        Show();
    }

    protected override void OnDisable() => Stop();

    private void Show()
    {
        if (Clip == null || Target == null)
            return;
        var end = 0f;
        Target.Sprite = (Clip.Frames.Find(frame => (end += frame.Seconds) > time) ?? Clip.Frames[^1]).Picture;
    }
}
