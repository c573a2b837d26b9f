using System.Diagnostics.CodeAnalysis;
using System.Runtime.InteropServices;
using SkiaSharp;
using HarfBuzz = HarfBuzzSharp;

namespace Trailvex.Engine;

/// <summary>One weight of a typeface.</summary>
[SuppressMessage("Design", "CA1001", Justification = "Text styles share a font without owning it; the finalizers free its native objects.")]
public sealed class Font : Asset
{
    private readonly HarfBuzz.Blob blob;
    private readonly HarfBuzz.Face face;

    private Font(string path)
    {
        Typeface = SKTypeface.FromFile(path) ?? throw new InvalidDataException($"{path} is no font that can be read.");
        blob = Read(path);
        face = new(blob, 0);
        Shaper = new(face);
        Shaper.SetFunctionsOpenType();
        UnitsPerEm = face.UnitsPerEm;
        Shaper.SetScale(UnitsPerEm, UnitsPerEm);
        using var font = new SKFont(Typeface, 1);
        var metrics = font.Metrics;
        Ascent = -metrics.Ascent;
        Descent = metrics.Descent;
        Name = Path.GetFileNameWithoutExtension(path);
    }

    /// <summary>Above and below the base line, for a size of 1.</summary>
    internal float Ascent { get; }
    internal float Descent { get; }
    internal int UnitsPerEm { get; }
    internal SKTypeface Typeface { get; }
    internal HarfBuzz.Font Shaper { get; }

    public static Font FromFile(string path) => new(path);

    /// <summary>Unlike <c>Blob.FromFile</c>, this can read from every folder on Windows: that one passes the path in the system's code page.</summary>
    private static HarfBuzz.Blob Read(string path)
    {
        var data = File.ReadAllBytes(path);
        var pinned = GCHandle.Alloc(data, GCHandleType.Pinned);
        return new(pinned.AddrOfPinnedObject(), data.Length, HarfBuzz.MemoryMode.ReadOnly, pinned.Free);
    }
}
