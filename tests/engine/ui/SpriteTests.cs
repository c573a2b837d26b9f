/*
 * Compares two captures of an SVG sprite, one taken before its bitmap is asked for and one after,
 * which must be equal.
 */
using System.Numerics;

namespace Trailvex.Engine.Tests;

public sealed class SpriteTests : IDisposable
{
    private readonly TestHost host = new();

    public void Dispose() => host.Dispose();

    [Fact]
    public void A_large_picture_between_two_pixels_stays_in_place_when_its_bitmap_is_ready()
    {
        var sprite = Sprite.FromBytes("""<svg viewBox="0 0 10 10"><rect x="1" y="2" width="6" height="5" fill="#FF8000"/></svg>"""u8.ToArray());
        var image = Stage.Show(() => Ui.Image().Set(image => image.Sprite = sprite).Size(500, 500).Place(Align.Center));
        // Off the pixel grid on purpose: a bitmap snapped to whole pixels would change the edges.
        image.Transform.AnchoredPosition = new Vector2(0.4f);
        host.Png();

        var whileRendering = host.Png();
        Assert.NotNull(sprite.Raster(new(500, 500)));

        Assert.Equal(whileRendering, host.Png());
    }
}
