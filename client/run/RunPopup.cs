namespace Trailvex.Client;

/// <summary>The look of the popups around a run: a drawing, few words, and what to do.</summary>
internal static class RunPopup
{
    public static Element Frame(params Element[] content) => Ui.Layer(
        Ui.Shape(Look.Dim).Fill(),
        Ui.Column(content).Back(Look.Popup).Padding(32, 32).Gap(20).Size(492, 0).Place(Align.Center).With(out PanelMotion _)
    ).Fill();

    public static Element Drawing(string art) => Ui.Layer(Ui.Image(art).Size(160, 160).Place(Align.Center)).Size(0, 160);
    public static Element Title(string text) => Ui.Text(text, Look.Title.At(Align.Center));
    public static Element<Label> Words(string text) => Ui.Text(text, Look.Body.At(Align.Center));

    public static Element<Button> MainButton(string text, Action onClick) =>
        Ui.Button(onClick, Ui.Text(text, Look.Heading)).Back(Look.Main).Size(0, 88);

    public static Element<Button> QuietButton(string text, Action onClick) =>
        Ui.Button(onClick, Ui.Text(text, Look.Strong)).Back(Look.Quiet).Size(0, 72);
}
