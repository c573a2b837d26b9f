/*
 * Builds the story popup with all four layouts inside it, a Continue button and a close button in
 * the corner. Each layout comes from Story, which hands its PlatformStoryModalView back into a
 * field of the popup, and Setup later fills one and hides the rest. The letter and the draft also
 * register a title label; the headings of the other two are fixed.
 */
using Trailvex.Client.UI;

namespace Trailvex.Client.Map;

[Template("ui/PlatformStory")]
public partial class PlatformStoryModalPV : ILayout<PlatformStoryModalPV>
{
    private static readonly TextStyle story = Look.Label with { Weight = FontWeight.Medium, LineHeight = 1.5f };

    public static Element Layout(PlatformStoryModalPV v) => Parts.Popup(
        Transcript(v),
        Report(v),
        PrivateMessage(v),
        Test(v),
        Parts.Button("Continue", v.OnCompletePressed, Look.Main),
        Parts.IconButton("close", v.OnCancelPressed).Name("Close").OnBackKey().Place(Align.TopRight, -24, -24));

    private static Element Transcript(PlatformStoryModalPV v) => Story(
        out v.viewTranscript, Sign("sound", Palette.Sky), "OVERHEARD", Ui.Text("On the road", Look.Heading), Look.NightCard, Palette.Paper);

    private static Element Report(PlatformStoryModalPV v) => Story(
        out v.viewReport, Sign("quest", Palette.Sun), "FIELD REPORT", Ui.Text("For the record", Look.Heading), Look.Well, Palette.Ink);

    private static Element PrivateMessage(PlatformStoryModalPV v)
    {
        var (portrait, title) = (Parts.Tile("runners/wren", Palette.GuardTint), Parts.Name("A letter", Look.Heading));
        // One corner of 4 against three of 22 makes the paper look like a speech bubble.
        var bubble = new ShapeStyle(Palette.GuardTint, new Corners(4, 22, 22, 22));
        var layout = Story(out v.viewPrivateMessage, portrait, "A MESSAGE FOR YOU", title, bubble, Palette.Ink);
        (v.viewPrivateMessage.titleLabel, v.viewPrivateMessage.portraitImage) = (title.Component, portrait.Component);
        return layout;
    }

    private static Element Test(PlatformStoryModalPV v)
    {
        // Stays on screen when the story's title is blank, because the view skips blank titles.
        var title = Parts.Name("Untitled", Look.Heading);
        var layout = Story(out v.viewTest, Sign("bug", Palette.Sand), "DRAFT", title, Look.Card, Palette.Ink);
        v.viewTest.titleLabel = title.Component;
        return layout;
    }

    private static Element Sign(string icon, Color ground) => Parts.ToastIcon(icon, Palette.Ink, ground);

    /// <summary>
    /// Assembles what the four layouts share: picture, caption and title in a row, with the text on
    /// its paper below.
    /// </summary>
    private static Element Story(out PlatformStoryModalView layout, Element picture, string caption, Element title, ShapeStyle paper, Color ink)
    {
        var body = Ui.Text("", story.On(ink)).Back(paper).Padding(22, 22);
        var element = Ui.Column(
            Ui.Row(picture, Parts.Texts(Ui.Text(caption, Look.Cap), title).Flex(), Ui.Space(56)).AlignTo(Align.Left).Gap(16),
            body).Gap(20).With(out layout);
        // Possible only after With has assigned the out parameter in the expression above.
        layout.bodyLabel = body.Component;
        return element;
    }
}
