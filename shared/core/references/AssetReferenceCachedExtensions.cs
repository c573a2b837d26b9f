using System.Runtime.CompilerServices;

namespace OskelShared.Package.Core;

/// <summary>
/// Ways to load cached references. Those that return no task use an asset at once when it is loaded, else as soon as it is;
/// their failure only reaches the log.
/// </summary>
public static class AssetReferenceCachedExtensions
{
    /// <summary>The reference that each image shows or waits for.</summary>
    private static readonly ConditionalWeakTable<Image, SpriteAssetReference> latestRequests = new();

    /// <summary>Null when the reference is null or names no asset.</summary>
    public static async FrameTask<T?> LoadIfAny<T>(this AssetReferenceCached<T>? reference) where T : EngineObject =>
        reference is { HasId: true } ? await reference.LoadCached() : null;

    public static void LoadAndThen<T>(this AssetReferenceCached<T> assetReference, Action<T> action) where T : EngineObject
    {
        if (assetReference.Cached is { } asset && asset.Exists())
            action(asset);
        else
            Load().Forget();

        async FrameTask Load() => action(await assetReference.LoadCached());
    }

    public static void LoadAndThen<T1, T2>(
        this (AssetReferenceCached<T1>, AssetReferenceCached<T2>) references, Action<T1, T2> action)
        where T1 : EngineObject where T2 : EngineObject
    {
        var (first, second) = references;
        if (first.Cached is { } a && a.Exists() && second.Cached is { } b && b.Exists())
            action(a, b);
        else
            Load().Forget();

        async FrameTask Load()
        {
            var (a, b) = await FrameTask.WhenAll(first.LoadCached(), second.LoadCached());
            action(a, b);
        }
    }

    public static void LoadAndThen<T1, T2, T3>(
        this (AssetReferenceCached<T1>, AssetReferenceCached<T2>, AssetReferenceCached<T3>) references, Action<T1, T2, T3> action)
        where T1 : EngineObject where T2 : EngineObject where T3 : EngineObject
    {
        var (first, second, third) = references;
        if (first.Cached is { } a && a.Exists() && second.Cached is { } b && b.Exists() && third.Cached is { } c && c.Exists())
            action(a, b, c);
        else
            Load().Forget();

        async FrameTask Load()
        {
            var (a, b, c) = await FrameTask.WhenAll(first.LoadCached(), second.LoadCached(), third.LoadCached());
            action(a, b, c);
        }
    }

    public static void LoadAndThen<T1, T2, T3, T4>(
        this (AssetReferenceCached<T1>, AssetReferenceCached<T2>, AssetReferenceCached<T3>, AssetReferenceCached<T4>) references,
        Action<T1, T2, T3, T4> action)
        where T1 : EngineObject where T2 : EngineObject where T3 : EngineObject where T4 : EngineObject
    {
        var (first, second, third, fourth) = references;
        if (first.Cached is { } a && a.Exists() && second.Cached is { } b && b.Exists()
            && third.Cached is { } c && c.Exists() && fourth.Cached is { } d && d.Exists())
            action(a, b, c, d);
        else
            Load().Forget();

        async FrameTask Load()
        {
            var (a, b, c, d) = await FrameTask.WhenAll(first.LoadCached(), second.LoadCached(), third.LoadCached(), fourth.LoadCached());
            action(a, b, c, d);
        }
    }

    /// <summary>Shows the sprite on the image, unless the image is asked to show another one before it is loaded.</summary>
    public static void LoadAndAssignSprite(this SpriteAssetReference spriteReference, Image imageToAssignSprite)
    {
        latestRequests.AddOrUpdate(imageToAssignSprite, spriteReference);
        spriteReference.LoadAndThen(sprite =>
        {
            if (imageToAssignSprite.Exists()
                && latestRequests.TryGetValue(imageToAssignSprite, out var latest) && ReferenceEquals(latest, spriteReference))
                imageToAssignSprite.Sprite = sprite;
        });
    }
}
