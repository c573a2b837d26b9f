/*
 * Writes values through the stream extension methods, rewinds and reads them back, to pin both the
 * round trip and the byte layout. Numbers and texts carry no type marker, so reads must follow the
 * order of the writes. Each test has its own temporary file, which disappears when the stream is
 * closed.
 */
namespace OskelShared.Tests;

public sealed class FileStreamTests : IDisposable
{
    private readonly FileStream file = new(Path.GetTempFileName(), FileMode.Open, FileAccess.ReadWrite, FileShare.None, 4096, FileOptions.DeleteOnClose);

    public void Dispose() => file.Dispose();

    [Fact]
    public void Everything_reads_back_as_it_was_written()
    {
        // Each ü takes two bytes in UTF-8, so byte and character counts differ: 600 against 300.
        var longText = new string('ü', 300);
        file.WriteNextBoolean(true);
        file.WriteInt(-2);
        file.WriteULong(ulong.MaxValue);
        file.WriteStringLengthAndThenWriteString("km/h");
        file.WriteStringLengthAndThenWriteString("");
        file.WriteStringLengthAndThenWriteString(null);
        file.WriteStringLengthAndThenWriteString(longText);

        file.Position = 0;
        Assert.Equal((true, -2, ulong.MaxValue), (file.ReadNextBoolean(), file.ReadNextInt(), file.ReadNextULong()));
        Assert.Equal("km/h", file.ReadStringLengthAndThenReadString());
        Assert.Equal("", file.ReadStringLengthAndThenReadString());
        Assert.Null(file.ReadStringLengthAndThenReadString());
        Assert.Equal(longText, file.ReadStringLengthAndThenReadString());
        // At the end of the file the reads give null instead of throwing.
        Assert.Equal((null, null, 0), (file.ReadNextBoolean(), file.ReadNextLong(), file.RemainingBytes()));
    }

    [Fact]
    public void Numbers_are_little_endian()
    {
        file.WriteInt(1);
        file.WriteStringLengthAndThenWriteString("é");
        file.Position = 0;
        // Four bytes for the number, four for the length and two for é, whose length is counted in
        // bytes.
        var bytes = new byte[10];
        file.ReadExactly(bytes);
        Assert.Equal([1, 0, 0, 0, 2, 0, 0, 0, 0xC3, 0xA9], bytes);
    }

    /// <summary>
    /// A length of 5 promises more than the three bytes that follow, and -2 is no length at all.
    /// </summary>
    [Theory]
    [InlineData(5)]
    [InlineData(-2)]
    public void A_text_that_is_not_complete_can_be_cut_off(int length)
    {
        file.WriteLong(7);
        file.WriteInt(length);
        file.WriteString("abc");

        file.Position = 8;
        Assert.Null(file.ReadStringLengthAndThenReadString());
        // The failed read goes back to the start of the length, right behind the eight bytes of
        // the long, so truncating here keeps the complete value.
        Assert.Equal(8, file.Position);
        file.TruncateAndFlush();
        Assert.Equal(8, file.Length);
        file.ClearAndFlush();
        Assert.Equal(0, file.Length);
    }
}
