namespace OskelShared.Package.Utils;

/// <summary>A number that several threads add to.</summary>
public interface IThreadSafe<T>
{
    /// <summary>Not atomic with <see cref="Add"/>: a concurrent write may be lost.</summary>
    T Value { get; set; }

    /// <summary>Adds atomically and returns the sum.</summary>
    T Add(T value);
}
