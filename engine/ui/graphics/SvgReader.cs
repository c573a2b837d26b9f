/*
 * Walks an SVG document once, from start to end, and records its shapes into a Skia picture. Read
 * checks the root, fits the view box to the picture's size and hands over to ReadContent, which
 * calls itself for groups and has ReadShape build the path of anything else. Move applies
 * transforms to the canvas, while colours and strokes travel down as SvgInk. The methods share the
 * XML cursor, so attributes can only be read while it stands on their element.
 */
using System.Globalization;
using System.Numerics;
using System.Xml;
using SkiaSharp;

namespace Trailvex.Engine;

/// <summary>
/// Reads the subset of SVG that the game's art uses: shapes, flat fills and strokes, groups. Anything else is an error, so that no picture is drawn
/// incompletely.
/// </summary>
internal sealed class SvgReader
{
    private readonly XmlReader xml;
    private readonly SKCanvas canvas;
    /// <summary>
    /// The colours painted so far, without their opacity. If there is just one at the end, it
    /// becomes the picture's tone.
    /// </summary>
    private readonly HashSet<Color> colors = [];

    private SvgReader(XmlReader xml, SKCanvas canvas) => (this.xml, this.canvas) = (xml, canvas);

    public static SvgPicture Read(Stream file)
    {
        // A document type declaration makes the reader throw, and no outside resource is fetched.
        using var xml = XmlReader.Create(file, new XmlReaderSettings { DtdProcessing = DtdProcessing.Prohibit, XmlResolver = null });
        if (xml.MoveToContent() != XmlNodeType.Element || xml.LocalName != "svg")
            throw new InvalidDataException("This is no svg picture.");
        var box = ReadBox(xml);
        // Size and view box stand in for each other: a missing or relative width is taken from the
        // box, and without a view box ReadBox uses width and height from the origin.
        var size = new Vector2(ReadLength(xml, "width") ?? box.Width, ReadLength(xml, "height") ?? box.Height);
        using var recorder = new SKPictureRecorder();
        var canvas = recorder.BeginRecording(SKRect.Create(size.X, size.Y));
        canvas.ClipRect(SKRect.Create(size.X, size.Y));
        // The later call acts on the points first, so the box's corner moves to the origin before
        // scaling. With the view box "10 10 20 20" and a width of 40, x = 10 lands on 0 and x = 30
        // on 40.
        canvas.Scale(size.X / box.Width, size.Y / box.Height);
        canvas.Translate(-box.Left, -box.Top);
        var reader = new SvgReader(xml, canvas);
        reader.ReadContent(SvgInk.Default.With(reader.Attribute));
        return new(recorder.EndRecording(), size, reader.colors.Count == 1 ? reader.colors.First().WithAlpha(1) : null);
    }

    private static SKRect ReadBox(XmlReader xml)
    {
        if (xml.GetAttribute("viewBox") is not { } text)
            return SKRect.Create(ReadLength(xml, "width") ?? 0, ReadLength(xml, "height") ?? 0);
        var numbers = text.Split([' ', ','], StringSplitOptions.RemoveEmptyEntries);
        if (numbers.Length != 4)
            throw new InvalidDataException($"'{text}' is no view box.");
        return SKRect.Create(Number(numbers[0]), Number(numbers[1]), Number(numbers[2]), Number(numbers[3]));
    }

    /// <summary>
    /// "24px" gives 24; a percentage counts as missing, as there is no outer size to relate it to.
    /// </summary>
    private static float? ReadLength(XmlReader xml, string name) =>
        xml.GetAttribute(name) is { } text && !text.EndsWith('%') ? Number(text.Replace("px", "")) : null;

    private void ReadContent(SvgInk ink)
    {
        // The cursor must stand on the element whose children are wanted. An empty element has no
        // end tag, so reading on would take its siblings for children.
        if (xml.IsEmptyElement)
            return;
        while (xml.Read() && xml.NodeType != XmlNodeType.EndElement)
        {
            if (xml.NodeType != XmlNodeType.Element)
                continue;
            if (xml.LocalName is "title" or "desc" or "metadata")
            {
                xml.Skip();
                continue;
            }
            // Read before ReadContent moves the cursor on to the children.
            var own = ink.With(Attribute);
            // Keeps the element's transform from reaching its siblings.
            var layers = canvas.Save();
            if (Attribute("transform") is { } transform)
                Move(transform);
            if (xml.LocalName == "g")
            {
                ReadContent(own);
            }
            else
            {
                using var path = ReadShape();
                path.FillType = own.EvenOdd ? SKPathFillType.EvenOdd : SKPathFillType.Winding;
                foreach (var paint in own.Paints())
                {
                    colors.Add(own.ColorOf(paint));
                    canvas.DrawPath(path, paint);
                    paint.Dispose();
                }
            }
            canvas.RestoreToCount(layers);
        }
    }

    private SKPath ReadShape()
    {
        using var path = new SKPathBuilder();
        switch (xml.LocalName)
        {
            case "path":
                var data = Attribute("d") ?? "";
                return SKPath.ParseSvgPathData(data) ?? throw new InvalidDataException($"'{data}' is no path.");
            case "rect":
                // A radius given for one axis holds for both: rx = 4 alone rounds by 4 and 4.
                var (rx, ry) = (Length("rx") ?? Length("ry") ?? 0, Length("ry") ?? Length("rx") ?? 0);
                path.AddRoundRect(
                    SKRect.Create(Length("x") ?? 0, Length("y") ?? 0, Length("width") ?? 0, Length("height") ?? 0), rx, ry, SKPathDirection.Clockwise);
                break;
            case "circle":
                path.AddCircle(Length("cx") ?? 0, Length("cy") ?? 0, Length("r") ?? 0, SKPathDirection.Clockwise);
                break;
            case "ellipse":
                var (x, y, w, h) = (Length("cx") ?? 0, Length("cy") ?? 0, Length("rx") ?? 0, Length("ry") ?? 0);
                path.AddOval(new(x - w, y - h, x + w, y + h), SKPathDirection.Clockwise);
                break;
            case "line":
                path.MoveTo(Length("x1") ?? 0, Length("y1") ?? 0);
                path.LineTo(Length("x2") ?? 0, Length("y2") ?? 0);
                break;
            case "polygon" or "polyline":
                var points = Numbers(Attribute("points") ?? "").Chunk(2).Select(pair => new SKPoint(pair[0], pair[^1])).ToArray();
                // A polygon's outline is closed, a polyline's stays open, which shows in the
                // stroke.
                path.AddPoly(points, xml.LocalName == "polygon");
                break;
            default:
                throw new InvalidDataException($"Pictures can't have a <{xml.LocalName}>: only shapes and groups.");
        }
        return path.Detach();
    }

    private void Move(string transform)
    {
        // Splitting "translate(3 4) scale(2)" at the closing brackets leaves "translate(3 4" and
        // "scale(2". Steps go onto the canvas from left to right, so the last acts on the points
        // first: x = 1 becomes 2, then 5.
        foreach (var step in transform.Split(')', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries))
        {
            var open = step.IndexOf('(');
            var values = open < 0 ? [] : Numbers(step[(open + 1)..]);
            // The name is matched together with the count of its values, so a known transform with
            // a wrong count fails too. Trimming removes a comma left between two steps.
            switch (open < 0 ? step : step[..open].Trim(' ', ','), values.Length)
            {
                case ("translate", 1 or 2):
                    // With one value, y doesn't move.
                    canvas.Translate(values[0], values.ElementAtOrDefault(1));
                    break;
                case ("scale", 1 or 2):
                    // With one value, the last is also the first, so both axes scale alike.
                    canvas.Scale(values[0], values[^1]);
                    break;
                case ("rotate", 1):
                    canvas.RotateDegrees(values[0]);
                    break;
                case ("rotate", 3):
                    canvas.RotateDegrees(values[0], values[1], values[2]);
                    break;
                case ("matrix", 6):
                    // SVG lists the matrix by columns, SKMatrix takes it by rows: "1 0 0 1 5 6"
                    // must end up as a move by 5 and 6.
                    canvas.Concat(new SKMatrix(values[0], values[2], values[4], values[1], values[3], values[5], 0, 0, 1));
                    break;
                default:
                    throw new InvalidDataException($"'{step})' is no transform.");
            }
        }
    }

    /// <summary>
    /// Null when the attribute is missing, which SvgInk.With takes as a sign to inherit.
    /// </summary>
    private string? Attribute(string name) => xml.GetAttribute(name);
    private float? Length(string name) => Attribute(name) is { } text ? Number(text) : null;

    private static float[] Numbers(string text) => [.. text.Split([' ', ',', '\n', '\t'], StringSplitOptions.RemoveEmptyEntries).Select(Number)];

    /// <summary>
    /// The invariant culture reads "0.5" alike on systems that write a decimal comma.
    /// </summary>
    private static float Number(string text) =>
        float.TryParse(text, CultureInfo.InvariantCulture, out var number) ? number : throw new InvalidDataException($"'{text}' is no number.");
}
