namespace Trailvex.Engine;

/// <summary>Plays named clips, one at a time on each layer.</summary>
public class Animator : Component
{
    private readonly List<AnimatorLayer> layers = [];

    /// <summary>True from its first activation on.</summary>
    public bool IsInitialized { get; private set; }

    public void Add(AnimationClip clip, int layer = 0)
    {
        ArgumentNullException.ThrowIfNull(clip);
        ArgumentOutOfRangeException.ThrowIfNegative(layer);
        while (layers.Count <= layer)
            layers.Add(new());
        layers[layer].Clips[Hash(clip.Name)] = clip;
    }

    /// <summary>Plays a clip from its start, unless it is playing already. Without a layer, on the first one that holds it.</summary>
    public void Play(int stateHash, int layer = -1)
    {
        var holder = layer < 0 ? FindLayer(stateHash) : layers.ElementAtOrDefault(layer) is { } named && named.Clips.ContainsKey(stateHash) ? named : null;
        if (holder == null)
            EngineLog.Write(LogKind.Warning, $"There is no animation with the hash {stateHash}.", this);
        else if (!holder.IsPlaying(stateHash))
            holder.Start(stateHash);
    }

    /// <summary>Plays the clip of that name from its start.</summary>
    public void SetTrigger(string name)
    {
        var hash = Hash(name);
        var holder = FindLayer(hash);
        if (holder == null)
            EngineLog.Write(LogKind.Warning, $"There is no animation named '{name}'.", this);
        else
            holder.Start(hash);
    }

    public AnimatorState GetState(int layer) => layers.ElementAtOrDefault(layer)?.State ?? default;

    /// <summary>The hash of a clip's name, stable across runs of the program.</summary>
    public static int Hash(string name)
    {
        ArgumentNullException.ThrowIfNull(name);
        return name.Aggregate(unchecked((int)2166136261), (hash, letter) => unchecked((hash ^ letter) * 16777619));
    }

    public bool IsPlaying(string name) => layers.Exists(layer => layer.IsPlaying(Hash(name)));

    /// <summary>Sets the time of all playing clips. Call <see cref="Sample"/> to apply it.</summary>
    public void SetTime(float seconds)
    {
        foreach (var layer in layers)
            layer.Time = seconds;
    }

    /// <summary>Applies the playing clips at their current time, for manual stepping while the component is disabled.</summary>
    public void Sample()
    {
        foreach (var layer in layers)
            layer.Sample();
    }

    protected override void Awake() => IsInitialized = true;

    protected override void Update()
    {
        foreach (var layer in layers)
        {
            if (layer.Advance())
                GameLoop.Main?.KeepMoving();
        }
    }

    private AnimatorLayer? FindLayer(int hash) => layers.Find(layer => layer.Clips.ContainsKey(hash));
}
