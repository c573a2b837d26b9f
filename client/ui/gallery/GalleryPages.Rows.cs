/*
 * Shows rows and cards with fixed content, and a long list that fills itself from a pool. List
 * supplies the scroll content and the row template, and LongList creates its rows when enabled and
 * despawns them when disabled. As the gallery activates one page at a time, the rows exist only
 * while their page is open.
 */
namespace Trailvex.Client.UI;

/// <summary>The pages of rows, cards, empty states and lists.</summary>
internal static partial class GalleryPages
{
    /// <summary>
    /// Ring levels agree with the texts beside them: 2 of 4 times is 0.5, and a finished task is 1.
    /// The long name shows how a row shares its width between the text and what stands at either
    /// end.
    /// </summary>
    public static Element Rows() => Page(
        Parts.Row(Parts.Tile("runners/ansel", Palette.MenderTint), Parts.Name("The Quiet Mill", Look.Heading), Parts.Icon("forward", Palette.InkSoft, 28)),
        Parts.Row(
            Parts.Ring(Palette.Teal, Ui.Text("10", Look.Label)).Set(ring => ring.ProgressValue = 1),
            Ui.Text("Defeat 10 enemies", Look.Label),
            Parts.SmallButton("Claim", Forever, icon: "gift"),
            Look.ClaimableCard),
        Parts.Row(
            Parts.Ring(Palette.Sky, Ui.Text("2", Look.Label)).Set(ring => ring.ProgressValue = 0.5f),
            Ui.Text("Use a skill at slow pace 4 times", Look.Label),
            Ui.Row(Ui.Image("art/tokens/xp").Size(32, 32), Ui.Text("120", Look.Label)).AlignTo(Align.Left).Gap(6)),
        Parts.Row(
            Parts.Tile("runners/halle", Palette.GuardTint), Parts.Name("First Light", Look.Heading), Parts.Icon("check", Palette.Teal, 32), Look.DoneCard),
        Parts.Row(
            Parts.Tile("gear/galecleats", Palette.StrikerTint),
            Parts.Texts(Parts.Name("Bartholomew the Lamplighter of the Old Weir"), Ui.Text("In mission", Look.Small.On(Palette.CoralDeep))),
            Parts.IconButton("more", Nothing, Look.Well)),
        Parts.Placeholder(),
        Parts.Empty("enemies/fogfox", "Nobody is here yet. A trail is shorter for two.", Parts.Button("Add a friend", Nothing, Look.Main, "join-team")));

    /// <summary>A list of a thousand rows, the most that a list is expected to hold.</summary>
    public static Element List()
    {
        var scroll = Ui.Scroll(out var content, Ui.Column().Gap(12).Padding(20, 20)).Fill();
        // The list needs both before it can make rows: the content that they go into and the
        // template that they are made from.
        return Ui.Layer(scroll).With<Element, LongList>(list => (list.ContentRoot, list.template) = (content, Ui.Template<NumberedRow>()));
    }

    internal sealed class LongList : ListHandler
    {
        protected override void OnEnable()
        {
            // The index starts at 0 and the place at 1, so the rows read 1 to 1000. The cast
            // relies on the template being a NumberedRow.
            for (var i = 0; i < 1000; i++)
                ((NumberedRow)CreateOrUpdateFromPool()).Show(i + 1);
        }

        /// <summary>
        /// The counterpart of OnEnable; without it, each return to the page would add another
        /// thousand rows.
        /// </summary>
        protected override void OnDisable() => DespawnAll();
    }

    internal sealed class NumberedRow : ListItem, ILayout<NumberedRow>
    {
        private Label number = null!;
        private Label name = null!;

        /// <summary>
        /// The labels start empty and are stored on the view, so Show can write to them without a
        /// search. Layout has to run before Show.
        /// </summary>
        public static Element Layout(NumberedRow v) => Parts.Row(
            Ui.Layer(Ui.Text("", Look.Label).As(out v.number).Place(Align.Center)).Back(new(Palette.Sand, 24)).Size(48, 48),
            Parts.Name("").As(out v.name),
            Parts.Icon("forward", Palette.InkSoft, 28));

        /// <summary>
        /// Sets both labels on each call, since a row from the pool may still hold the texts of its
        /// last use.
        /// </summary>
        public void Show(int place) => (number.Text, name.Text) = ($"{place}", $"Runner {place}");
    }
}
