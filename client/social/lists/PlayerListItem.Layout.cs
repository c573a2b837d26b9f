/*
 * Builds the pieces that a row is composed from: the card, the button for the relationship menu,
 * and the action buttons. Card and MenuButton also fill the fields that Setup and
 * OnOpenContextMenuButton read, so they must have run before either is called. Clicks on the card
 * and the action buttons go through Once to the list's Press, which drops a quick second click.
 */
using Trailvex.Client.UI;

namespace Trailvex.Client.Social;

// Layout parts shared by the rows.
public partial class PlayerListItem
{
    /// <summary>
    /// Setup uses half of this, 7, as the ring width to fill the circle; only NotOnline gets the
    /// thin ring.
    /// </summary>
    private const float StatusSize = 14;
    private const float StatusRingWidth = 2.5f;

    /// <param name="icon">An icon to show in the badge instead of the level; null shows the level.</param>
    protected Element Card(string? icon, params Element[] buttons)
    {
        var level = Ui.Text("", Look.Strong.On(Palette.Paper).At(Align.Center)).As(out levelBadgeText).Place(Align.Center);
        // With an icon, the level text is still created but inactive, because Setup writes to it
        // in either case.
        Element[] sign = icon == null ? [level] : [level.Inactive(), Parts.Icon(icon, Palette.Paper, 28).Place(Align.Center)];
        var texts = Ui.Column(
            Parts.Name("", Look.Label with { Weight = FontWeight.Bold }).Name("UsernameText").As(out usernameText),
            Ui.Text("", Look.Small).Set(text => text.MaxLines = 1).Name("LevelText").As(out levelText),
            Ui.Row(
                Parts.Arc(Color.White, 1).As(out onlineStatusImage).Size(StatusSize, StatusSize),
                Ui.Text("", Look.Small with { Weight = FontWeight.SemiBold }).As(out onlineStatusText)
            ).AlignTo(Align.Left).Gap(8));
        return Ui.Row(
            Ui.Layer([Parts.Icon("hexagon", Palette.Pine, 60), .. sign]).Size(60, 60),
            texts.Flex(),
            Ui.Row(buttons).AlignTo(Align.Right).Gap(8)
        ).AlignTo(Align.Left).Back(Look.Card).Padding(14, 0).Gap(12).Size(0, 100).OnClick(Once(OnOpenProfile)).Heard().With(out dynamicVisibilityRect);
    }

    protected Element MenuButton()
    {
        contextMenuPrefab = Ui.Template<RelationshipManagementContextMenu>();
        // Not wrapped in Once: opening the menu is not recorded as a press, but closing it is,
        // through the menu's Closing event.
        return Ui.Button(OnOpenContextMenuButton, Parts.Icon("more", Palette.InkSoft, 32)).Size(56, 72).Name("ContextButton").As(out contextMenuButton).Heard();
    }

    protected Element<Button> ActionButton(string text, Action onClick, ShapeStyle look) =>
        Ui.Button(Once(onClick), Ui.Text(text, Look.Strong.On(look.Ink()) with { Size = 21 })).Back(look).Size(108, 64).Heard();

    protected Element<Button> AcceptButton(Action onClick) => Parts.IconButton("check", Once(onClick), Look.Main).Size(64, 64).Name("Accept");

    protected Element<Button> DenyButton(Action onClick) => Parts.IconButton("close", Once(onClick), Look.QuietOnCard).Size(64, 64).Name("Decline");

    /// <summary>
    /// The list is looked up at click time; without a PlayerListViewBase the click does nothing.
    /// </summary>
    private Action Once(Action action) => () => ListHandler?.Press(action);
}
