/*
 * Builds the boot screen's element tree: a backdrop with a darkening gradient, the title, and a
 * bottom column with message, percentage, bar and retry button. Layout stores the parts that
 * change later in v, so they can be updated without searching the tree.
 */
namespace Trailvex.Client;

public partial class BootstrapperPVC : ILayout<BootstrapperPVC>
{
    public static Element Layout(BootstrapperPVC v)
    {
        // The filled image lies over the track and starts at 0, so the bar looks empty until
        // FillAmount rises.
        var bar = Ui.Layer(
            Ui.Shape(new(Palette.PineUp, 11)).Fill(),
            Ui.Image().As(out v.bar).Set(image => (image.Type, image.FillAmount, image.Color, image.Corners) = (ImageType.Filled, 0, Palette.Sun, 11)).Fill()
        ).Size(460, 22);
        // Starts inactive. A press while a login is running has no effect, because Login returns
        // at once when loginStarted is set.
        var retry = Ui.Button(() => v.Login().Forget(), Ui.Text("Try again", Look.Heading)).Back(Look.Main).Size(460, 88).Inactive();
        (v.progress, v.retry) = (bar.Object, retry.Object);
        return Ui.Layer(
            Ui.Image("art/scenes/dawn-ridge").Fill(),
            Ui.Shape(new(Color.Clear, Gradient: new([new(0.5f, Color.Clear), new(0.85f, Palette.Night)]))).Fill(),
            Ui.Text("<color=#FFF6E5>trail</color><color=#FFC42E>vex</color>", Look.Display.At(Align.Center) with { Size = 116 }).Size(540, 130).Place(Align.Top, 0, -112),
            Ui.Column(
                Ui.Row(
                    Ui.Text("", Look.Label.On(Palette.Paper)).As(out v.message).Flex(),
                    Ui.Text("", Look.Title.On(Palette.Paper)).As(out v.percentage)
                ).Size(460, 0),
                bar,
                retry
            ).Gap(12).Place(Align.Bottom, 0, 150));
    }
}
