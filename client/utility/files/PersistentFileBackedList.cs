using System.Collections;
using Trailvex.Client.UI;

namespace Trailvex.Client.Utility;

/// <summary>
/// A list that is kept in a file of its own: a version, then for each element the length of its body and the body. What
/// is added goes to the end of the file at once; after a removal the next addition, flush or dispose writes it anew.
/// </summary>
public abstract class PersistentFileBackedList<T> : IReadOnlyList<T?>, IDisposable where T : class
{
    /// <summary>The length written for a null element, which has no body.</summary>
    private const int NullLength = -1;

    private readonly string filePath;
    private readonly List<T?> memoryList;
    private readonly FileStream fileStream;
    private bool isDisposed;
    private bool needsRewrite;

    /// <summary>
    /// Opens or creates the file, which nobody else can open until this is disposed. A file of another version is emptied, a damaged end cut off.
    /// </summary>
    protected PersistentFileBackedList(string filePath)
    {
        var invalid = string.Concat(Path.GetInvalidPathChars().Where(filePath.Contains));
        if (invalid.Length > 0)
            throw new ArgumentException($"The following characters are invalid in the file path: '{invalid}'", nameof(filePath));

        this.filePath = Path.GetFullPath(filePath);
        fileStream = new(this.filePath, FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
        try
        {
            memoryList = Load();
        }
        catch
        {
            fileStream.Dispose();
            throw;
        }
    }

    public int Count => List.Count;

    protected abstract long SerializationVersion { get; }

    private List<T?> List
    {
        get
        {
            ThrowIfDisposed();
            return memoryList;
        }
    }

    public T? this[int idx] => List[idx];

    public void Add(T? element)
    {
        List.Add(element);
        if (needsRewrite)
        {
            Rewrite();
            return;
        }

        // Serialise into memory first, so that a failure leaves no partial record in the file.
        using var record = new MemoryStream();
        WriteRecord(record, element);
        fileStream.Seek(0, SeekOrigin.End);
        record.WriteTo(fileStream);
        fileStream.Flush(); // a killed process would lose the stream's buffer
    }

    public void RemoveAt(int idx)
    {
        List.RemoveAt(idx);
        needsRewrite = true;
    }

    public void RemoveRange(int index, int count)
    {
        List.RemoveRange(index, count);
        needsRewrite = true;
    }

    public bool Remove(T? element)
    {
        var isRemoved = List.Remove(element);
        needsRewrite |= isRemoved;
        return isRemoved;
    }

    public int RemoveAll(Predicate<T?> match)
    {
        var count = List.RemoveAll(match);
        needsRewrite |= count > 0;
        return count;
    }

    public virtual IEnumerator<T?> GetEnumerator() => List.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    /// <summary>Flushes all changes to the disk.</summary>
    public void Flush()
    {
        ThrowIfDisposed();
        Save();
    }

    public virtual void Dispose()
    {
        if (isDisposed)
            return;
        isDisposed = true;
        try
        {
            Save();
        }
        finally
        {
            fileStream.Dispose();
        }
    }

    /// <summary>How many bytes <see cref="WriteElement"/> writes for this element.</summary>
    protected abstract uint GetElementLength(T element);

    /// <summary>False when the body is corrupt: the file is truncated there.</summary>
    protected abstract bool TryReadElement(Stream stream, out T? element);

    protected abstract void WriteElement(Stream stream, T element);

    private List<T?> Load()
    {
        var records = new List<T?>();
        if (fileStream.ReadNextLong() != SerializationVersion)
        {
            fileStream.ClearAndFlush();
            fileStream.WriteLong(SerializationVersion);
            fileStream.Flush(flushToDisk: true);
            return records;
        }

        var end = fileStream.Position;
        while (TryReadRecord(out var element))
        {
            records.Add(element);
            end = fileStream.Position;
        }

        if (end == fileStream.Length)
            return records;
        fileStream.Position = end;
        fileStream.TruncateAndFlush();
        return records;
    }

    private bool TryReadRecord(out T? element)
    {
        element = null;
        if (fileStream.ReadNextInt() is not { } length)
            return false;
        if (length == NullLength)
            return true;
        if (length < 0 || length > fileStream.RemainingBytes())
            return false;

        // A later version may have written a longer body than this one reads.
        var next = fileStream.Position + length;
        var isRead = TryReadElement(fileStream, out element);
        fileStream.Position = next;
        return isRead;
    }

    private void WriteRecord(MemoryStream stream, T? element)
    {
        if (element == null)
        {
            stream.WriteInt(NullLength);
            return;
        }

        var length = GetElementLength(element);
        stream.WriteUInt(length);
        var start = stream.Position;
        WriteElement(stream, element);
        var written = stream.Position - start;
        if (written > length)
            throw new InvalidDataException($"{element} had {written} to the file stream, which exceeds the expected maximum length of {length} bytes.");
        if (written < length)
            throw new InvalidDataException($"{element} wrote {written} bytes to the file stream instead of the expected {length}.");
    }

    private void Save()
    {
        if (needsRewrite)
            Rewrite();
        fileStream.Flush(flushToDisk: true);
    }

    private void Rewrite()
    {
        using var content = new MemoryStream();
        content.WriteLong(SerializationVersion);
        foreach (var element in memoryList)
            WriteRecord(content, element);

        fileStream.Position = 0;
        content.WriteTo(fileStream);
        fileStream.TruncateAndFlush();
        needsRewrite = false;
    }

    private void ThrowIfDisposed()
    {
#pragma warning disable CA1513 // The exception names the file, which ThrowIf cannot.
        if (isDisposed)
            throw new ObjectDisposedException(filePath);
#pragma warning restore CA1513
    }
}
