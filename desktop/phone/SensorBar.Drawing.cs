/*
 * Paints the bar from back to front: the background, then the settings heading or the speed with
 * its track, and last the keys of the page that is showing. Shapes end in Fill and texts in Write,
 * and y grows downwards. The pace marks and the hint depend on runner, which TakeChange refreshes,
 * so a repaint shows the game as it was at the last TakeChange. Drawing changes none of the bar's
 * state.
 */
using System.Globalization;
using SkiaSharp;

namespace Trailvex.Desktop;

sealed partial class SensorBar
{
    private const float Margin = 6, Middle = Width / 2, TrackX = 25, TrackRadius = 7, KnobRadius = 19, MarksX = 63;

    private static readonly SKColor night = new(0x0B, 0x24, 0x29), pine = new(0x14, 0x3C, 0x43), pineUp = new(0x1F, 0x55, 0x5A),
        paper = new(0xFF, 0xF6, 0xE5), mist = new(0xBC, 0xD3, 0xCF), ink = new(0x12, 0x29, 0x2D), teal = new(0x0B, 0x7A, 0x6E),
        mint = new(0x45, 0xD6, 0xAE), berry = new(0xFF, 0x7D, 0x9C), sky = new(0x57, 0xB5, 0xF2), sun = new(0xFF, 0xC4, 0x2E), coral = new(0xF2, 0x60, 0x3A);

    private static readonly string[] hint = ["Drag up", "to run,", "or press", "↑ and ↓"];

    public void Draw(SKCanvas canvas, float height)
    {
        Fill(canvas, new SKRect(0, 0, Width, height), 0, night);
        if (showsSettings)
        {
            Write(canvas, "Settings", 15, 60, mist);
            Write(canvas, "Trailvex", 17, 84, paper);
        }
        else
        {
            Write(canvas, "You run", 15, 44, mist);
            Write(canvas, Format(phone.Speed), 32, 84, paper);
            Write(canvas, "km/h", 15, 108, mist);
            DrawTrack(canvas);
            // The exact comparison works because SetSpeed clamps to 0 and the speeds picked on the
            // track are multiples of 0.5.
            if (runner.IsInRun && phone.Speed == 0)
                DrawHint(canvas);
            Write(canvas, "Simulated", 15, 782, mist);
            Write(canvas, "phone", 15, 800, mist);
        }

        foreach (var key in Keys)
        {
            if (key is Switch toggle)
                DrawSwitch(canvas, toggle);
            else
                DrawKey(canvas, key);
        }
    }

    private void DrawTrack(SKCanvas canvas)
    {
        var color = sun;
        if (runner.HasPaces)
        {
            // HasPaces guarantees that the fast limit is the higher speed, so its y is the smaller
            // one and the bands run from top to bottom as fast, middle, slow.
            var (fast, slow) = (HeightOf(runner.FastAbove), HeightOf(runner.SlowBelow));
            DrawBand(canvas, TrackTop, fast, coral);
            DrawBand(canvas, fast, slow, sun);
            DrawBand(canvas, slow, TrackBottom, sky);
            // The fast label stands above its line and the slow one below, so the two don't
            // overlap even when the paces are close together.
            DrawMark(canvas, fast, "Fast", runner.FastAbove, fast - 24, coral);
            DrawMark(canvas, slow, "Slow", runner.SlowBelow, slow + 18, sky);
            // Both comparisons are strict: at exactly a limit the knob keeps the middle colour.
            color = phone.Speed > runner.FastAbove ? coral : phone.Speed < runner.SlowBelow ? sky : sun;
        }
        else
        {
            DrawBand(canvas, TrackTop, TrackBottom, pineUp);
        }

        var knob = HeightOf(phone.Speed);
        // The smaller disc covers all but a rim 4 wide of the first one, so the order matters.
        FillDisc(canvas, TrackX, knob, KnobRadius, paper);
        FillDisc(canvas, TrackX, knob, KnobRadius - 4, color);
        Fill(canvas, new SKRect(TrackX - 8, knob - 2, TrackX + 8, knob + 2), 2, ink);
    }

    /// <summary>
    /// Each end is drawn in by 1, which leaves a gap of 2 between neighbouring bands.
    /// </summary>
    private static void DrawBand(SKCanvas canvas, float top, float bottom, SKColor color) =>
        Fill(canvas, new SKRect(TrackX - TrackRadius, top + 1, TrackX + TrackRadius, bottom - 1), TrackRadius, color);

    /// <summary>A line where a pace begins, with its name and speed.</summary>
    private void DrawMark(SKCanvas canvas, float y, string pace, float speed, float baseline, SKColor color)
    {
        Fill(canvas, new SKRect(TrackX + TrackRadius + 4, y - 1, Width - 4, y + 1), 1, color);
        Write(canvas, pace, 15, baseline, color, MarksX);
        Write(canvas, Format(speed), 15, baseline + 17, mist, MarksX);
    }

    /// <summary>A speech bubble that points at the knob of a runner who stands still.</summary>
    private void DrawHint(SKCanvas canvas)
    {
        // Standing still puts the knob's centre at 640 and its upper edge at 621. The bubble ends
        // at 607, and four lines of 21 plus 14 of padding put its top at 509.
        const float lineHeight = 21, bottom = TrackBottom - KnobRadius - 14;
        var top = bottom - hint.Length * lineHeight - 14;
        canvas.Save();
        // A square of side 16 turned by 45 degrees reaches about 11 below its centre, so the tip
        // ends near 618, just above the knob. Restore undoes the turn before the bubble covers the
        // square's upper half.
        canvas.RotateDegrees(45, TrackX, bottom);
        Fill(canvas, new SKRect(TrackX - 8, bottom - 8, TrackX + 8, bottom + 8), 2, sun);
        canvas.Restore();
        Fill(canvas, new SKRect(3, top, Width - 3, bottom), 12, sun);
        for (var line = 0; line < hint.Length; line++)
            Write(canvas, hint[line], 17, top + 2 + (line + 1) * lineHeight, ink);
    }

    private void DrawKey(SKCanvas canvas, Key key)
    {
        var on = key.IsOn();
        Fill(canvas, new SKRect(Margin, key.Top, Width - Margin, key.Top + key.Height), 14, on ? teal : pineUp);
        // Text is placed by its baseline, so 5 below the middle makes it look centred: the key at
        // 690 with height 60 writes at 725.
        Write(canvas, key.Word, 15, key.Top + key.Height / 2 + 5, on ? paper : mist);
    }

    private void DrawSwitch(SKCanvas canvas, Switch toggle)
    {
        // Everything is placed from the middle of the switch: at top 812 and height 80, y is 852,
        // the word's baseline 833 and the state's 882.
        var (on, y) = (toggle.IsOn(), toggle.Top + toggle.Height / 2);
        Fill(canvas, new SKRect(Margin, toggle.Top, Width - Margin, toggle.Top + toggle.Height), 14, pine);
        Write(canvas, toggle.Word, 15, y - 19, paper);
        Fill(canvas, new SKRect(Middle - 21, y - 11, Middle + 21, y + 11), 11, on ? mint : night);
        FillDisc(canvas, Middle + (on ? 10 : -10), y, 8, on ? night : mist);
        Write(canvas, on ? toggle.WhenOn : toggle.WhenOff, 15, y + 30, on ? mist : berry);
    }

    /// <summary>
    /// The reverse of SpeedAt, without its rounding: 0 km/h gives 640, 10 gives 395 and 20 gives
    /// 150. A pace above TopSpeed stays at the top of the track.
    /// </summary>
    private static float HeightOf(float speed) => TrackBottom - Math.Min(speed / TopSpeed, 1) * (TrackBottom - TrackTop);

    /// <summary>
    /// The invariant culture keeps the decimal point on computers whose language uses a comma.
    /// </summary>
    private static string Format(float speed) => speed.ToString("0.0", CultureInfo.InvariantCulture);

    /// <summary>
    /// A square whose corner radius is half its side is a circle.
    /// </summary>
    private static void FillDisc(SKCanvas canvas, float x, float y, float radius, SKColor color) =>
        Fill(canvas, new SKRect(x - radius, y - radius, x + radius, y + radius), radius, color);

    private static void Fill(SKCanvas canvas, SKRect rect, float radius, SKColor color)
    {
        using var paint = new SKPaint { Color = color, IsAntialias = true };
        canvas.DrawRoundRect(rect, radius, radius, paint);
    }

    /// <summary>
    /// The font and paint last for one call, but the typeface belongs to the bar and must outlive
    /// them all, so it isn't disposed here.
    /// </summary>
    private void Write(SKCanvas canvas, string text, float size, float baseline, SKColor color, float center = Middle)
    {
        using var font = new SKFont(typeface, size) { Subpixel = true, Hinting = SKFontHinting.None };
        using var paint = new SKPaint { Color = color, IsAntialias = true };
        canvas.DrawText(text, center, baseline, SKTextAlign.Center, font, paint);
    }
}
