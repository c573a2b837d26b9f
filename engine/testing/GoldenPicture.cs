/*
 * Checks a screenshot against a stored picture and throws when too many pixels differ. Expect
 * finds the stored file through Folder, then either overwrites it in update mode or decodes both
 * pictures and lets Compare count the differences. On failure it saves the screen and a marked
 * copy beside the running program, and names both paths in the message.
 */
using SkiaSharp;

namespace Trailvex.Engine;

/// <summary>
/// Compares screenshots with the reference pictures in <c>tests/pictures</c>. They were taken on Linux; other systems draw letters differently, so
/// nothing is compared there.
/// </summary>
internal static class GoldenPicture
{
    /// <summary>
    /// Applies to each channel, from 0 to 255; a difference of exactly 8 still passes.
    /// </summary>
    private const int SmallDifference = 8;
    /// <summary>
    /// A share of the picture: 540 × 1170 is 631,800 pixels, so 631 may differ and 632 fail.
    /// </summary>
    private const double MostPixels = 0.001;

    public static void Expect(string name, byte[] png)
    {
        if (!OperatingSystem.IsLinux())
            return;
        var path = Path.Combine(Folder(), name + ".png");
        // Update mode comes before the check for a missing file, so it can also create the first
        // picture.
        if (Environment.GetEnvironmentVariable("UPDATE_PICTURES") == "1")
        {
            Directory.CreateDirectory(Path.GetDirectoryName(path)!);
            File.WriteAllBytes(path, png);
            return;
        }
        var output = Path.Combine(AppContext.BaseDirectory, "pictures", name);
        if (!File.Exists(path))
            throw new InvalidOperationException($"There is no picture {path} yet. The screen: {Save(output + ".png", png)}. {Advice}");

        using var expected = SKBitmap.Decode(path);
        using var actual = SKBitmap.Decode(png);
        // Compare walks both pixel arrays with one index, so the sizes must be equal.
        if (expected.Info.Size != actual.Info.Size)
            throw new InvalidOperationException($"{name} is {expected.Width} × {expected.Height}, the screen {actual.Width} × {actual.Height}.");
        using var difference = new SKBitmap(actual.Info);
        var count = Compare(expected, actual, difference);
        if (count <= MostPixels * expected.Width * expected.Height)
            return;
        Save(output + ".png", png);
        using var marks = difference.Encode(SKEncodedImageFormat.Png, 100);
        throw new InvalidOperationException(
            $"The screen differs from {name} in {count} pixels. See {output}.png and {Save(output + ".difference.png", marks.ToArray())}. {Advice}");
    }

    private static string Advice => "UPDATE_PICTURES=1 accepts it.";

    private static int Compare(SKBitmap expected, SKBitmap actual, SKBitmap difference)
    {
        var count = 0;
        var (left, right) = (expected.Pixels, actual.Pixels);
        var marks = new SKColor[left.Length];
        for (var i = 0; i < left.Length; i++)
        {
            var (a, b) = (left[i], right[i]);
            var differs = Math.Abs(a.Red - b.Red) > SmallDifference || Math.Abs(a.Green - b.Green) > SmallDifference
                || Math.Abs(a.Blue - b.Blue) > SmallDifference || Math.Abs(a.Alpha - b.Alpha) > SmallDifference;
            // Matching pixels are faded to between 190 and 253 (255 / 4 + 190), which fits a byte
            // and lets the red ones stand out.
            marks[i] = differs ? SKColors.Red : new SKColor((byte)(b.Red / 4 + 190), (byte)(b.Green / 4 + 190), (byte)(b.Blue / 4 + 190));
            if (differs)
                count++;
        }
        difference.Pixels = marks;
        return count;
    }

    /// <summary>
    /// Returns the path so that a message can save the file and name it in one expression.
    /// </summary>
    private static string Save(string path, byte[] file)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        File.WriteAllBytes(path, file);
        return path;
    }

    /// <summary>Finds the pictures' folder in the source tree, above the running program.</summary>
    private static string Folder()
    {
        // The parent of the root is null, which ends the search.
        for (var folder = new DirectoryInfo(AppContext.BaseDirectory); folder != null; folder = folder.Parent)
            if (File.Exists(Path.Combine(folder.FullName, "Trailvex.slnx")))
                return Path.Combine(folder.FullName, "tests", "pictures");
        throw new InvalidOperationException($"{AppContext.BaseDirectory} lies outside the sources, where the pictures are.");
    }
}
