using System.Collections.Concurrent;

namespace OskelShared.Package.Utils;

/// <summary>Awaits the result of a method invoked by reflection.</summary>
public static class TaskExtensions
{
    private static readonly ConcurrentDictionary<Type, ITaskResultReader> TaskResultReaders = new()
    {
        [typeof(Task)] = new TaskReader(),
        [typeof(ValueTask)] = new ValueTaskReader(),
        [typeof(FrameTask)] = new FrameTaskReader(),
    };

    /// <summary>The runtime's type for a task without result: a generic task with an internal result type.</summary>
    private static readonly Type taskOfNothing = Task.CompletedTask.GetType();

    private interface ITaskResultReader
    {
        FrameTask<object?> GetAsync(object from);
    }

    /// <summary>The awaited result as an object; null for a task without one. A value that is no task is returned as it is.</summary>
    public static FrameTask<object?> GetObjectResultAsync(object? from) =>
        from is not null && GetOrCreateTaskResultReader(from) is { } reader
            ? reader.GetAsync(from)
            : FrameTask<object?>.FromResult(from);

    private static ITaskResultReader? GetOrCreateTaskResultReader(object from)
    {
        // A nullable value is boxed as the value itself, so its wrapper type never arrives here.
        var type = from.GetType();
        if (TaskResultReaders.TryGetValue(type, out var known))
            return known;

        for (var kind = type; kind is not null && kind != taskOfNothing; kind = kind.BaseType)
        {
            if (kind.IsConstructedGenericType && ReaderOf(kind.GetGenericTypeDefinition()) is { } reader)
            {
                var made = (ITaskResultReader)Activator.CreateInstance(reader.MakeGenericType(kind.GenericTypeArguments))!;
                return TaskResultReaders.GetOrAdd(type, made);
            }
        }

        return from is Task ? TaskResultReaders[typeof(Task)] : null;
    }

    private static Type? ReaderOf(Type genericType) =>
        genericType == typeof(Task<>) ? typeof(TaskReader<>)
        : genericType == typeof(ValueTask<>) ? typeof(ValueTaskReader<>)
        : genericType == typeof(FrameTask<>) ? typeof(FrameTaskReader<>)
        : null;

    private sealed class TaskReader : ITaskResultReader
    {
        public async FrameTask<object?> GetAsync(object from)
        {
            await (Task)from;
            return null;
        }
    }

    private sealed class TaskReader<T> : ITaskResultReader
    {
        public async FrameTask<object?> GetAsync(object from) => await (Task<T>)from;
    }

    private sealed class ValueTaskReader : ITaskResultReader
    {
        public async FrameTask<object?> GetAsync(object from)
        {
            await (ValueTask)from;
            return null;
        }
    }

    private sealed class ValueTaskReader<T> : ITaskResultReader
    {
        public async FrameTask<object?> GetAsync(object from) => await (ValueTask<T>)from;
    }

    private sealed class FrameTaskReader : ITaskResultReader
    {
        public async FrameTask<object?> GetAsync(object from)
        {
            await (FrameTask)from;
            return null;
        }
    }

    private sealed class FrameTaskReader<T> : ITaskResultReader
    {
        public async FrameTask<object?> GetAsync(object from) => await (FrameTask<T>)from;
    }
}
