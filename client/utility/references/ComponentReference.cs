using System.Numerics;

namespace Trailvex.Client.Utility;

/// <summary>Names an object template by one of its components.</summary>
public class ComponentReference<T>(string guid) : AssetReference<Component>(guid) where T : Component
{
    private static readonly ILog log = LogManager.GetLogger("ComponentReference`1");

    /// <summary>The one load that <see cref="LoadCached"/> has started. A failed one stays.</summary>
    public FrameTask<T>? CachedTask { get; private set; }

    public T? Cached => CachedTask is { IsCompleted: true, IsFaulted: false, IsCanceled: false } done ? done.GetAwaiter().GetResult() : null;

    public bool IsCached => Cached.Exists();

    public async FrameTask<T> LoadCached()
    {
        if (CachedTask is not { } known)
        {
            log.DebugFormat("Loading cached asset for the first time - AssetGUID:{0}", AssetId);
            CachedTask = LoadComponent();
            var loaded = await CachedTask.Value;
            log.DebugFormat("Loaded - AssetGUID:{0} Name:{1}", AssetId, loaded.Name);
            return loaded;
        }

        var cached = await known;
        log.DebugFormat("Loaded from cache - Name:{0}", cached.Name);
        return cached;
    }

    /// <summary>The template's own component, not that of a copy; null when it has none.</summary>
    public async FrameTask<T?> LoadAssetAsync() => (await LoadAsync()).SceneObject.GetComponent<T>();

    /// <summary>Whether this reference may name the object: it must be a scene object with the component.</summary>
    public bool ValidateAsset(EngineObject? obj) => obj is SceneObject template && template.GetComponent<T>() != null;

    /// <summary>Always false: a path alone doesn't tell which components a template has.</summary>
    public bool ValidateAsset(string path) => false;

    public async FrameTask<T> InstantiateAsync(Vector2 position, float rotation, RectTransform? parent = null)
    {
        var instance = await Assets.InstantiateAsync(AssetId, parent);
        (instance.Transform.Position, instance.Transform.Rotation) = (position, rotation);
        return ComponentOf(instance);
    }

    public async FrameTask<T> InstantiateAsync(RectTransform? parent = null, bool instantiateInWorldSpace = false) =>
        ComponentOf(await Assets.InstantiateAsync(AssetId, parent, instantiateInWorldSpace));

    /// <summary>Destroys a copy that this reference has made.</summary>
    public void ReleaseInstance(FrameTask<T> op)
    {
        if (op is { IsCompleted: true, IsFaulted: false, IsCanceled: false } && op.GetAwaiter().GetResult() is var component && component.Exists())
            Assets.ReleaseInstance(component.SceneObject);
    }

    private async FrameTask<T> LoadComponent() => await LoadAssetAsync() ?? throw MissingComponent();

    private T ComponentOf(SceneObject instance) => instance.GetComponent<T>() ?? throw MissingComponent();

    private InvalidOperationException MissingComponent() => new($"The template \"{AssetId}\" has no {typeof(T).Name}.");
}
