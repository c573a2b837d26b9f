/*
 * Builds the map tab and fills the fields that the rest of the class works with. Later layers lie
 * over earlier ones: the scrolling map, the mist that covers it, then the labels, pin frame,
 * return button and popups. Scrolling calls OnDrag, which shows or hides the return button. The
 * tutorial pushers sit on the finished root, outside the map that ShowTutorial deactivates.
 */
using System.Numerics;
using Trailvex.Client.UI;

namespace Trailvex.Client.Map;

public partial class PathroverMapMainView : ILayout<PathroverMapMainView>
{
    private const float Edge = 16;

    /// <summary>The space taken by the home screen's banner above and its buttons below.</summary>
    private const float TakenByHome = 132;

    public static Element Layout(PathroverMapMainView v)
    {
        // Stays inactive until WaitForUserToChoosePath turns it on.
        var choosePath = Parts.ChipText("Choose your path").Back(Look.NightChip).Padding(20, 12).Place(Align.Bottom, 0, TakenByHome + Edge).Inactive();
        (v.choosePathSubview, v.choosePathLabel) = (choosePath.Object, choosePath.Transform);
        var root = Ui.Layer(
            Ui.Scroll(out _, Ui.Layer()).As(out v.mapRoot).Set(scroll => scroll.OnValueChanged.Bind(v.OnDrag)).Name("Map").Fill(),
            Ui.Image("art/map/mist").Set(picture => picture.PreserveAspect = false).Fill().With(out v.fadeGroup),
            Ui.Column(
                Chip(Parts.Icon("clock", Palette.Sun), Parts.ChipText().As(out v.mapTimeLeftLabel)),
                Chip(Parts.ChipText("<sprite=0>0.0mi").WithSprites("Distance").As(out v.mapDistanceTraveledLabel))
            ).AlignTo(Align.TopLeft).Gap(8).Place(Align.TopLeft, Edge, -TakenByHome),
            PinFrame(v),
            ReturnButton(v),
            choosePath,
            NewMapPopup(v));
        // The mist and the popup lie over the map even at alpha 0, so they would catch its taps
        // and drags if they blocked raycasts.
        v.fadeGroup.BlocksRaycasts = v.newMapUnlockedPopup.BlocksRaycasts = false;
        // DoNewMapPopup fades the popup in and out again, so it must start unseen.
        v.newMapUnlockedPopup.Alpha = 0;
        v.tutorialPanel1 = root.Object.AddPusher(StackName.Main, MapPanels.BasicTutorial);
        v.tutorialPanel2 = root.Object.AddPusher(StackName.Main, MapPanels.PulsesTutorial);
        return root;
    }

    private static Element Chip(params Element[] content) => Ui.Row(content).AlignTo(Align.Left).Back(Look.NightChip).Padding(16, 0).Gap(8).Size(0, 48);

    /// <summary>An invisible rectangle that follows the pin, for tutorials to highlight: the pin's own scene path depends on the map.</summary>
    private static Element PinFrame(PathroverMapMainView v) => Ui.Layer().Name("PinFrame").Size(80, 108).Place(Align.Center).With(out v.pinFrame);

    /// <summary>Grows from its middle when the pin is out of sight.</summary>
    private static Element<Button> ReturnButton(PathroverMapMainView v) => Parts.IconButton("pin", v.ReturnToPin, Look.QuietOnColor).Name("ReturnToPin")
        .Place(Align.BottomLeft, Edge + 36, TakenByHome + Edge + 36).As(out v.returnToPinButton)
        .Set(button => (button.Transform.Pivot, button.Transform.LocalScale) = (new(0.5f), Vector2.Zero));

    /// <summary>
    /// The title is empty here because the map's name is known only once its view is built;
    /// DoNewMapPopup copies it from there.
    /// </summary>
    private static Element NewMapPopup(PathroverMapMainView v) => Ui.Column(
        Ui.Text("NEW MAP", Look.Cap.On(Palette.Sun)),
        Ui.Text("", Look.Title.On(Palette.Paper)).As(out v.newMapTitle)
    ).AlignTo(Align.Center).Back(Look.NightCard).Padding(36, 24).Gap(8).Place(Align.Center, 0, 40).With(out v.newMapUnlockedPopup);
}
