/*
 * Turns the sections of a filter view into a closed side sheet and fills in the FilterView fields
 * that Show, Hide and the sort button need. Build makes the frame, while Filter and Order wire
 * each toggle to one IFilter or ISorter through FilterToggle or SortToggle. The toggles change the
 * view's state, which its ApplyFilters reads later.
 */
using Trailvex.Client.UI;

namespace Trailvex.Client.PlayerScreens;

/// <summary>Builds the layout that the filter views share: a sheet that slides in from the left.</summary>
internal static class FilterSheet
{
    private const float Width = 430;

    public static Element Build(FilterView v, params Element[] sections)
    {
        var sheet = Ui.Column(
            Ui.Row(Ui.Text("Show", Look.Title).Flex(), Parts.IconButton("close", v.Hide)).AlignTo(Align.Left).Padding(24, 20),
            Ui.Scroll(out _, Ui.Column(sections).Padding(24, 8).Gap(28)).Flex(),
            Ui.Layer(Parts.MainButton("Done", v.Hide)).Padding(24, 24)
        ).Back(new(Palette.Paper, new Corners(0, 32, 32, 0))).Fill();
        v.panelRect = sheet.Transform;
        (v.panelRect.AnchorMax, v.panelRect.Pivot, v.panelRect.SizeDelta) = (new(0, 1), new(0, 0.5f), new(Width, 0));
        // The pivot is on the left edge, so -430 puts the 430 wide sheet just outside the view.
        // Show slides it to 0.
        v.panelRect.AnchoredPosition = new(-Width, 0);
        // The dimmed shape lies under the sheet and closes it on a click beside it. The canvas
        // group fades both together, and its BlocksRaycasts starts false because FilterView.Update
        // reads it as the open state.
        var view = Ui.Layer(Ui.Shape(Look.Dim).Fill().OnClick(v.Hide), sheet).Fill().With(out v.canvasGroup);
        (v.canvasGroup.Alpha, v.canvasGroup.BlocksRaycasts) = (0, false);
        return view;
    }

    public static Element Section(string title, params Element[] switches) => Ui.Column([Parts.Heading(title), .. switches]).Gap(10);

    public static Element Filter(string icon, string text, IFilter filter)
    {
        var element = Switch(icon, text).With(out FilterToggle choice);
        choice.filter = filter;
        element.Component.OnValueChanged.Bind(choice.OnToggle);
        return element;
    }

    /// <summary>The sort section: a toggle for each sorter, the first one selected, and the button that reverses the direction.</summary>
    public static Element Order(FilterView v, params (string Icon, string Text, ISorter Sorter)[] orders)
    {
        var arrow = Parts.Icon("sort", Palette.Ink, 32).Place(Align.Center);
        v.directionIcon = arrow.Transform;
        var direction = Ui.Button(v.ToggleSortDirection, Ui.Layer(arrow)).Back(Look.Quiet).Size(72, 72).Heard();
        var section = Ui.Column(Ui.Row(Parts.Heading("Order").Flex(), direction).AlignTo(Align.Left)).Gap(10).With(out ToggleGroup group);
        // Lets the player switch off the chosen order, after which SortToggle calls RemoveSort.
        group.AllowSwitchOff = true;
        // Needs at least one order, or the index throws.
        v.sorter = orders[0].Sorter;
        foreach (var (icon, text, sorter) in orders)
        {
            var order = Switch(icon, text).With(out SortToggle choice);
            choice.sorter = sorter;
            order.Component.Group = group;
            // Compares references, so just the first toggle starts on. No event is needed, since
            // v.sorter is already set.
            order.Component.SetIsOnWithoutNotify(sorter == v.sorter);
            order.Component.OnValueChanged.Bind(choice.OnToggle);
            order.Transform.SetParent(section.Transform, keepWorldPlacement: false);
        }

        return section;
    }

    private static Element<Toggle> Switch(string icon, string text) => Ui.Toggle(
        null,
        Piece(icon, text, Palette.Paper, Parts.Icon("check", Palette.Sun)).Back(new(Palette.Night, 20)),
        Piece(icon, text, Palette.Ink, null).Back(new(Palette.Card, 20, Palette.SandEdge, 3))).Size(0, 72).Heard();

    private static Element Piece(string icon, string text, Color ink, Element? end)
    {
        Element?[] parts = [Parts.Icon(icon, ink), Ui.Text(text, Look.Label.On(ink)).Flex(), end];
        return Ui.Row([.. parts.OfType<Element>()]).AlignTo(Align.Left).Padding(20, 0).Gap(14);
    }
}
