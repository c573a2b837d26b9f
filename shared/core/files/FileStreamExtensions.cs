/*
 * Stores numbers, flags and text in a seekable stream, with text either bare or behind a four-byte
 * length. Fixed-size numbers are read through TryFill and text through ReadString, and both
 * compare the remaining bytes with the need before they consume anything. Both ways of writing
 * text meet in Write. Reads and writes must follow the same order, since the data carries no field
 * markers.
 */
using System.Buffers.Binary;
using System.Text;

namespace OskelShared.Package.Utils;

/// <summary>
/// Reads and writes the game's little-endian binary files. A read with too few bytes left returns null and keeps the position, so that the caller can
/// truncate a half-written tail.
/// </summary>
public static class FileStreamExtensions
{
    /// <summary>
    /// Buffers up to this many bytes live on the stack, larger ones on the heap.
    /// </summary>
    private const int StackBufferSize = 128;
    /// <summary>
    /// Stored in place of a length, so that null stays distinct from an empty text, whose length is
    /// 0.
    /// </summary>
    private const int AbsentText = -1;

    /// <summary>
    /// Replaces invalid bytes instead of throwing, so a decoder exception in ReadString can only
    /// come from an encoding that the caller passed.
    /// </summary>
    private static readonly Encoding defaultEncoding = new UTF8Encoding(false);

    public static long RemainingBytes(this Stream fs) => fs.Length - fs.Position;

    public static void ClearAndFlush(this FileStream fs)
    {
        // The truncation cuts at the current position, so the rewind must come first.
        fs.Position = 0;
        fs.TruncateAndFlush();
    }

    /// <summary>Drops everything after the current position.</summary>
    public static void TruncateAndFlush(this FileStream fs)
    {
        fs.SetLength(fs.Position);
        // True also asks the system to write its own buffers to the disk.
        fs.Flush(true);
    }

    /// <summary>
    /// ReadByte gives -1 at the end of the stream, which becomes null. A byte other than 1 reads as
    /// false.
    /// </summary>
    public static bool? ReadNextBoolean(this Stream fs) => fs.ReadByte() is var next and >= 0 ? next == 1 : null;

    public static void WriteNextBoolean(this Stream fs, bool value) => fs.WriteByte(value ? (byte)1 : (byte)0);

    public static int? ReadNextInt(this Stream fs)
    {
        Span<byte> bytes = stackalloc byte[sizeof(int)];
        return fs.TryFill(bytes) ? BinaryPrimitives.ReadInt32LittleEndian(bytes) : null;
    }

    /// <summary>
    /// The cast keeps the bits: 4294967295 is stored as the bytes of -1 and comes back as
    /// 4294967295.
    /// </summary>
    public static uint? ReadNextUInt(this Stream fs) => (uint?)fs.ReadNextInt();

    public static long? ReadNextLong(this Stream fs)
    {
        Span<byte> bytes = stackalloc byte[sizeof(long)];
        return fs.TryFill(bytes) ? BinaryPrimitives.ReadInt64LittleEndian(bytes) : null;
    }

    public static ulong? ReadNextULong(this Stream fs) => (ulong?)fs.ReadNextLong();

    public static void WriteInt(this Stream fs, int value)
    {
        Span<byte> bytes = stackalloc byte[sizeof(int)];
        BinaryPrimitives.WriteInt32LittleEndian(bytes, value);
        fs.Write(bytes);
    }

    public static void WriteUInt(this Stream fs, uint value) => fs.WriteInt((int)value);

    public static void WriteLong(this Stream fs, long value)
    {
        Span<byte> bytes = stackalloc byte[sizeof(long)];
        BinaryPrimitives.WriteInt64LittleEndian(bytes, value);
        fs.Write(bytes);
    }

    public static void WriteULong(this Stream fs, ulong value) => fs.WriteLong((long)value);

    /// <summary>Null for a stored null, which is consumed, and for an incomplete string, which is not.</summary>
    public static string? ReadStringLengthAndThenReadString(this Stream fs, Encoding? encoding = null, bool throwOnDecoderException = false)
    {
        // The position tells the two nulls apart: a stored null moves it by four bytes, a missing
        // length leaves it.
        if (fs.ReadNextInt() is not { } length || length == AbsentText)
            return null;

        // A negative length other than -1 turns into a huge unsigned one, -2 into 4294967294, and
        // normally fails the check for remaining bytes.
        var text = fs.ReadString(encoding, (uint)length, throwOnDecoderException);
        // ReadString consumed nothing, so stepping back over the length puts the position at the
        // start of the incomplete entry.
        if (text is null)
            fs.Position -= sizeof(int);
        return text;
    }

    /// <summary>
    /// The length counts encoded bytes, not characters.
    /// </summary>
    public static string? ReadString(this Stream fs, Encoding? encoding, uint byteLength, bool throwOnDecoderException = false)
    {
        if (byteLength == 0)
            return "";
        // Checked before the buffer is allocated, so a damaged length doesn't cause a huge
        // allocation.
        if (fs.RemainingBytes() < byteLength)
            return null;

        Span<byte> bytes = byteLength <= StackBufferSize ? stackalloc byte[(int)byteLength] : new byte[byteLength];
        fs.ReadExactly(bytes);
        try
        {
            return (encoding ?? defaultEncoding).GetString(bytes);
        }
        catch (DecoderFallbackException) when (!throwOnDecoderException)
        {
            // The bytes are consumed by now, so the next read continues after the undecodable
            // text.
            return "";
        }
    }

    public static void WriteStringLengthAndThenWriteString(this Stream fs, string? value, Encoding? encoding = null)
    {
        if (value is null)
            fs.WriteInt(AbsentText);
        else
            fs.Write(value, encoding, true);
    }

    /// <summary>
    /// Stores no length, so the reader must know the byte count to pass to ReadString.
    /// </summary>
    public static void WriteString(this Stream fs, string value, Encoding? encoding = null)
    {
        ArgumentNullException.ThrowIfNull(value);
        fs.Write(value, encoding, false);
    }

    private static void Write(this Stream fs, string value, Encoding? encoding, bool withLength)
    {
        encoding ??= defaultEncoding;
        // This is the worst case, not the real size. In UTF-8, 41 characters reserve 126 bytes on
        // the stack, while 42 reserve 129 on the heap.
        var capacity = encoding.GetMaxByteCount(value.Length);
        Span<byte> bytes = capacity <= StackBufferSize ? stackalloc byte[capacity] : new byte[capacity];
        var length = encoding.GetBytes(value, bytes);
        // The length is known only after encoding: "é" is one character but stores a length of 2.
        if (withLength)
            fs.WriteInt(length);
        fs.Write(bytes[..length]);
    }

    private static bool TryFill(this Stream fs, Span<byte> bytes)
    {
        if (fs.RemainingBytes() < bytes.Length)
            return false;
        fs.ReadExactly(bytes);
        return true;
    }
}
