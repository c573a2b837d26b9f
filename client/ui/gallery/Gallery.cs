/*
 * Builds all gallery pages once and then switches between them by activating one at a time. Layout
 * fills the array of elements in the order of the page table, so one index serves both. Awake
 * opens the first page, and the arrow buttons go through Turn to Open.
 */
namespace Trailvex.Client.UI;

/// <summary>The widget gallery: shows one of the <see cref="GalleryPages"/> at a time, with buttons for the previous and the next.</summary>
public class Gallery : Component, ILayout<Gallery>
{
    /// <summary>
    /// The order is that of the arrow buttons. Names must be unique, as Open takes the first match.
    /// </summary>
    private static readonly (string Name, Func<Element> Build)[] pages =
    [
        ("Colours", GalleryPages.Colours),
        ("Type", GalleryPages.Type),
        ("Buttons", GalleryPages.Buttons),
        ("Controls", GalleryPages.Controls),
        ("Rows", GalleryPages.Rows),
        ("Meters", GalleryPages.Meters),
        ("Widgets", GalleryPages.Widgets),
        ("Popups", GalleryPages.Popups),
        ("List", GalleryPages.List),
        ("Signs", GalleryPages.Signs),
    ];

    private Element[] shown = [];
    private Label title = null!;
    private int page;

    public static IEnumerable<string> PageNames => pages.Select(page => page.Name);

    public static Element Layout(Gallery v)
    {
        v.shown = [.. pages.Select(page => page.Build().Inactive())];
        return Parts.Screen(
            Parts.TopBar(Parts.Title("").As(out v.title), () => v.Turn(-1), Parts.IconButton("forward", () => v.Turn(1), Look.QuietOnNight)),
            Ui.Layer([.. v.shown.Select(page => page.Fill())]));
    }

    /// <summary>
    /// Expects a name from PageNames; for any other, FindIndex gives -1, which is no valid index.
    /// </summary>
    public void Open(string name)
    {
        // Hiding comes first, so opening the page that is already current leaves it visible.
        shown[page].Object.SetActive(false);
        page = Array.FindIndex(pages, page => page.Name == name);
        shown[page].Object.SetActive(true);
        title.Text = name;
    }

    protected override void Awake() => Open(pages[0].Name);

    /// <summary>
    /// Adding the length keeps the remainder from going negative: with ten pages, back from 0 gives
    /// (0 - 1 + 10) % 10 = 9, and forward from 9 gives 0.
    /// </summary>
    private void Turn(int by) => Open(pages[(page + by + pages.Length) % pages.Length].Name);
}
