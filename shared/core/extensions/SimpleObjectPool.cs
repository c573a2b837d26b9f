/*
 * Creates pools that fill themselves through a caller's factory or the type's parameterless
 * constructor.
 */
namespace OskelShared.Package.Utils;

public static class SimpleObjectPool
{
    public static SimpleObjectPool<T> Create<T>() where T : class, new() => new(() => new T());

    public static SimpleObjectPool<T> Create<T>(Func<T> factory) where T : class => new(factory);
}
