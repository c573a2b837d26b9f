namespace OskelShared.Package.Utils;

/// <summary>A number that several threads add to.</summary>
public interface IThreadSafe<T>
{
    /// <summary>A plain read or write: a write that meets an <see cref="Add"/> may be lost.</summary>
    T Value { get; set; }

    /// <summary>Adds as one step and returns the sum.</summary>
    T Add(T value);
}
