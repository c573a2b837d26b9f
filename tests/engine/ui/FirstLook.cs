/*
 * Builds a sample page with a text card and two buttons, draws it and leaves the picture and its
 * texts for a person to look at; nothing is asserted, so the test fails only on an exception.
 */
namespace Trailvex.Engine.Tests;

public class FirstLook
{
    [Fact]
    public void Draws()
    {
        using var host = new TestHost();
        var ink = Color.Parse("#12292D");
        var sun = new ShapeStyle(Color.Parse("#FFC42E"), 20, Kerb: Color.Parse("#B97A08"), KerbHeight: 6);
        var card = new ShapeStyle(Color.Parse("#FFFDF8"), 22, Shadow: 28);
        var title = new TextStyle(36, ink, FontWeight.Bold, Slanted: true, LineHeight: 1.05f);
        var body = new TextStyle(18, ink, FontWeight.Medium, LineHeight: 1.4f);
        // The card is 492 wide and takes its height, given as 0, from its content. Padding of 24
        // on both sides leaves 444, and the gap of 12 leaves 432 for the two flexible buttons.
        var root = World.Current.Build(() => Ui.Layer(
            Ui.Shape(new(Color.Parse("#FFF6E5"))).Fill(),
            Ui.Column(
                Ui.Text("Screen title 5'12\"", title),
                Ui.Text("Body text for stories and hints. <b>Bold</b>, <i>slanted</i>, <u>under</u>, <s>struck</s> and <color=#F2603A>coral</color>. It wraps at the width of its card, of course.", body),
                Ui.Row(
                    Ui.Button(null, Ui.Text("Claim", title)).Back(sun).Flex(),
                    Ui.Button(null, Ui.Text("Share it all", title)).Back(sun).Flex()).Gap(12).Size(0, 88)
            ).Back(card).Padding(24, 24).Gap(16).Size(492, 0).Place(Align.Center)
        ).Fill());
        root.Object.Release(null);
        host.Step();
        // WriteAllBytes creates no folders, so the target folder must exist; an earlier picture is
        // overwritten.
        File.WriteAllBytes("/tmp/e3/first.png", host.Png());
        Console.WriteLine(host.Texts());
    }
}
