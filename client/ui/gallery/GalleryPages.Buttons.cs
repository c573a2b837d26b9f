/*
 * Lays out buttons, badges, chips and tags in their various states, with handlers that change
 * nothing. Nothing returns at once, while Forever returns a task that stays pending, which holds a
 * pressed button in its waiting state. States that depend on a finished button are set by small
 * components attached to it, which act in Start.
 */
namespace Trailvex.Client.UI;

/// <summary>The page of buttons, badges, chips and tags.</summary>
internal static partial class GalleryPages
{
    /// <summary>
    /// The samples include extremes on purpose: badges with one digit, a sign and three digits, and
    /// a text too long for its button. Disabled samples are made by clearing Interactable after the
    /// button is built, so they keep the look they were given.
    /// </summary>
    public static Element Buttons() => Page(
        Ui.Row(
            Named("rest", Parts.Button("Claim", Nothing, Look.Main)),
            Named("pressed", Parts.Button("Claim", Nothing, Look.Main).With(out HeldDown _)),
            Named("focus", Parts.Button("Claim", Nothing, Look.Main.Focused!)),
            Named("disabled", Parts.Button("Claim", Nothing, Look.Main).Set(button => button.Interactable = false))).Gap(12),
        Ui.Row(
            Named("on paper", Parts.Button("Share", Nothing)),
            Named("bonus", Parts.Button("Watch", Nothing, Look.Bonus)),
            Named("for good", Parts.Button("Delete", Nothing, Look.Danger)),
            Named("disabled", Parts.Button("Watch", Nothing, Look.Bonus).Set(button => button.Interactable = false))).Gap(12),
        Ui.Row(
            Parts.Button("Exit", Nothing, Look.QuietOnNight).Flex(),
            Parts.Button("With icon", Nothing, Look.QuietOnNight, "share").Flex(),
            Parts.Button("Off", Nothing, Look.QuietOnNight).Set(button => button.Interactable = false).Flex()).Gap(12).Padding(14, 14).Back(Look.NightCard),
        Parts.MainButton("Find run", Nothing, "run"),
        Parts.MainButton("Getting ready", Forever, "run").With(out PressedOnce _),
        Ui.Row(Parts.Button("Save", Forever, Look.Quiet)
            .With(out PressedOnce _)
            .Flex(), Parts.Button("Share", Forever, Look.Quiet, "share").With(out PressedOnce _).Flex()).Gap(12),
        Parts.Button("A text that is much longer than the button has room for", Nothing, Look.Bonus, "ad"),
        Parts.TextButton("Cancel", Nothing),
        Ui.Row(
            Parts.IconButton("steps", Nothing),
            Parts.IconButton("calendar", Nothing, badge: Parts.Badge().Set(badge => badge.Show(2))),
            Parts.IconButton("check", Nothing, badge: Parts.Badge().Set(badge => badge.Show("!"))),
            Parts.IconButton("mail", Nothing, badge: Parts.Badge().Set(badge => badge.Show(140))),
            Parts.IconButton("pause", Nothing, Look.Main),
            Parts.IconButton("lock", Nothing).Set(button => button.Interactable = false)).Gap(13),
        Ui.Row(
            Parts.Chip("tokens/coin", Parts.ChipText("2,480"), Look.NightChip),
            Parts.Chip("tokens/pulse", Parts.ChipText("7"), Look.NightChip),
            Parts.Tag("New", Palette.Berry),
            Parts.Tag("Event ongoing", Palette.Sun)).AlignTo(Align.Left).Gap(14));

    /// <summary>
    /// Lets a sample button be pressed without any effect.
    /// </summary>
    private static void Nothing() { }

    /// <summary>
    /// The source isn't kept, so nothing can complete the task. Each call makes a new one, and a
    /// button that awaits it doesn't come back to rest.
    /// </summary>
    private static FrameTask Forever() => new FrameTaskSource().Task;

    /// <summary>Draws its button in the pressed state.</summary>
    private sealed class HeldDown : Component
    {
        /// <summary>
        /// Sets the value straight on the button's Shape, so no touch is needed. It must be
        /// attached to an object that has a Shape.
        /// </summary>
        protected override void Start() => GetComponent<Shape>()!.Sink = 4;
    }

    /// <summary>Presses a button when the page opens.</summary>
    private sealed class PressedOnce : Component
    {
        /// <summary>
        /// Goes through the button's own submit, so the waiting state seen on the page is the one
        /// that a real press produces. It needs an AsyncButton on the same object, and a handler
        /// such as Forever to keep that state in view.
        /// </summary>
        protected override void Start() => GetComponent<AsyncButton>()!.OnSubmit();
    }
}
