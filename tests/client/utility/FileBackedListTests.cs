/*
 * Checks PersistentFileBackedList, which keeps a list in a file: a version of eight bytes, then
 * for each element a four-byte length and its content. Write and Read each open the file and
 * dispose of the list again, which is needed because it holds the file exclusively. The nested
 * Names stores ASCII strings and has special values that trigger a rejected record or a wrong
 * length.
 */
using System.Text;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Tests;

public sealed class FileBackedListTests : IDisposable
{
    private const int Header = 8;

    private readonly string folder = Directory.CreateTempSubdirectory("list-").FullName;

    private string FilePath => Path.Combine(folder, "names.kvg");
    private long Length => new FileInfo(FilePath).Length;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Fact]
    public void What_was_added_is_there_the_next_time()
    {
        Write("Wren", null, "Old Cairn");

        Assert.Equal(["Wren", null, "Old Cairn"], Read());
        // The version 0x11 fills eight bytes, lowest first, then come length 4 and "Wren". A null
        // is a length of 0xFFFFFFFF without content.
        Assert.Equal(
            [0x11, 0, 0, 0, 0, 0, 0, 0, 4, 0, 0, 0, (byte)'W', (byte)'r', (byte)'e', (byte)'n', 0xFF, 0xFF, 0xFF, 0xFF],
            File.ReadAllBytes(FilePath)[..20]);
    }

    [Fact]
    public void Removals_are_written_with_the_next_addition()
    {
        Write("Wren", "Old Cairn", "Bramblehog", "Weir");
        using (var names = new Names(FilePath))
        {
            Assert.False(names.Remove("nobody"));
            Assert.True(names.Remove("Wren"));
            Assert.Equal(1, names.RemoveAll(name => name == "Weir"));
            names.Add("Lantern");
            Assert.Equal(["Old Cairn", "Bramblehog", "Lantern"], names);
        }

        Assert.Equal(["Old Cairn", "Bramblehog", "Lantern"], Read());
    }

    /// <summary>
    /// The tails are an incomplete length, a length of 50 with two bytes behind it, a length just
    /// below the null marker, and a record that TryReadElement rejects. After the rejected one, the
    /// well-formed "A" is dropped too.
    /// </summary>
    [Theory]
    [InlineData(new byte[] { 1, 2, 3 })]
    [InlineData(new byte[] { 50, 0, 0, 0, 65, 66 })]
    [InlineData(new byte[] { 0xFE, 0xFF, 0xFF, 0xFF, 65, 66 })]
    [InlineData(new byte[] { 1, 0, 0, 0, (byte)'!', 1, 0, 0, 0, (byte)'A' })]
    public void A_damaged_end_is_cut_off(byte[] tail)
    {
        Write("Wren", "Weir");
        var sound = Length;
        using (var file = new FileStream(FilePath, FileMode.Append))
            file.Write(tail);

        Assert.Equal(["Wren", "Weir"], Read());
        Assert.Equal(sound, Length);
        Write("Lantern");
        Assert.Equal(["Wren", "Weir", "Lantern"], Read());
    }

    [Fact]
    public void A_file_of_another_version_starts_afresh()
    {
        File.WriteAllText(FilePath, "written by another program");

        // The first eight bytes are text and don't match the version, so only a new header is
        // left.
        Assert.Empty(Read());
        Assert.Equal(Header, Length);
    }

    [Fact]
    public void A_record_of_the_wrong_length_leaves_the_file_as_it_was()
    {
        Write("Wren", "Weir");
        var sound = File.ReadAllBytes(FilePath);

        using (var names = new Names(FilePath))
        {
            // A failed Add still leaves its element in the list, as the removals below show.
            Assert.Throws<InvalidDataException>(() => names.Add(Names.Longer));
            Assert.Throws<InvalidDataException>(() => names.Add(Names.Shorter));
            names.RemoveAt(0);
            Assert.Throws<InvalidDataException>(names.Flush);
            // The list is now Weir, Longer, Shorter, and Flush failed on it; without the last two,
            // Dispose can write it.
            names.RemoveRange(1, 2);
        }

        Assert.Equal(["Weir"], Read());
        Assert.Equal(sound[..Header], File.ReadAllBytes(FilePath)[..Header]);
    }

    [Fact]
    public void The_file_is_opened_exclusively_and_unusable_after_disposal()
    {
        var names = new Names(FilePath);
        Assert.Throws<IOException>(() => new Names(FilePath));

        names.Dispose();
        names.Dispose();

        Assert.Equal(FilePath, Assert.Throws<ObjectDisposedException>(() => names.Count).ObjectName);
        Assert.Contains("'\0'", Assert.Throws<ArgumentException>(() => new Names("a\0b\0")).Message);
    }

    private void Write(params string?[] added)
    {
        using var names = new Names(FilePath);
        foreach (var name in added)
            names.Add(name);
    }

    private string?[] Read()
    {
        using var names = new Names(FilePath);
        return [.. names];
    }

    private sealed class Names(string filePath) : PersistentFileBackedList<string>(filePath)
    {
        public const string Longer = "longer than it says", Shorter = "shorter than it says";

        protected override long SerializationVersion => 0x11;

        /// <summary>
        /// Must equal the number of bytes WriteElement produces; the two constants are off by one
        /// on purpose, to be refused.
        /// </summary>
        protected override uint GetElementLength(string element) =>
            (uint)(element.Length + element switch { Longer => -1, Shorter => 1, _ => 0 });

        protected override bool TryReadElement(Stream stream, out string? element)
        {
            // Deliberately reads to the end of the stream, which must not affect the next record.
            var rest = new byte[stream.RemainingBytes()];
            // The stream runs on past this record, so the length is taken from the four bytes in
            // front of the content.
            var length = BitConverter.ToInt32([.. Before(stream)]);
            stream.ReadExactly(rest);
            element = Encoding.ASCII.GetString(rest, 0, length);
            return element != "!";
        }

        protected override void WriteElement(Stream stream, string element) => stream.Write(Encoding.ASCII.GetBytes(element));

        /// <summary>
        /// Steps back four bytes and reads them, which returns the stream to where it was.
        /// </summary>
        private static byte[] Before(Stream stream)
        {
            var bytes = new byte[4];
            stream.Position -= 4;
            stream.ReadExactly(bytes);
            return bytes;
        }
    }
}
