/*
 * Builds the card as layers and stores the elements that the drawing code updates. From back to
 * front these are the border, the clipped face with picture and footer, the gear marks, and the
 * selection frame with the buttons; the whole is one button with its own canvas. Gear and item
 * figures lie on the same footer, and some marks and labels share a place, so the drawing code has
 * to switch between them. The footer is measured from the top, so Height has to match the height
 * that the card is given.
 */
using Trailvex.Client.UI;

namespace Trailvex.Client.PlayerScreens;

public partial class InventoryListItem : ILayout<InventoryListItem>
{
    internal const float Height = 192;

    /// <summary>
    /// The footer takes the lowest 70 units, so with a Height of 192 it starts 122 below the top.
    /// </summary>
    private const float FooterHeight = 70;
    private const float Radius = 20;
    /// <summary>
    /// Also added to the frame's radius: 20 + 6 = 26 keeps its outer curve parallel to the card's
    /// corner.
    /// </summary>
    private const float FrameWidth = 6;

    private static readonly Color equippedBorderColor = Palette.SunEdge;
    private static readonly Color equippedBgColor = Color.Parse("#FFF0C2");
    private static readonly Color selectedBorderColor = Palette.Night;
    private static readonly Color readyForUpgradeColor = Palette.Teal;
    private static readonly Color inProgressColor = Palette.Coral;
    private static readonly Color footerBgColor = Palette.Card;
    private static readonly Color craftingProgressColor = Palette.Plum;
    private static readonly Color readyFooterColor = Palette.DoneTint;
    private static readonly Color restingBorderColor = Palette.SandEdge;
    private static readonly Color lockedBgColor = Palette.Off;
    private static readonly Color grayColor = Palette.OffText.WithAlpha(0.6f);

    internal Canvas canvas = null!;
    internal Image itemImage = null!;
    internal Image backgroundImage = null!;
    internal Image borderImage = null!;
    internal Image footerBgImage = null!;
    internal Button selectButton = null!;
    internal Button equipButton = null!;
    internal Button infoButton = null!;
    internal Button craftingButton = null!;
    internal CanvasGroup gearSelectedBorderCanvasGroup = null!;
    internal Shape gearSelectedBorderImage = null!;
    internal Image upgradeArrowIcon = null!;
    internal SceneObject equippedLabel = null!;
    internal Image roleIcon = null!;
    internal Image roleBgImage = null!;
    internal Image lockedIcon = null!;
    internal Image fragmentIcon = null!;
    internal SceneObject equippedIcon = null!;
    internal SceneObject recommendedIcon = null!;
    internal SceneObject gearProgressBar = null!;
    internal Image gearProgressBarImage = null!;
    internal Label levelText = null!;
    internal Label healthText = null!;
    internal SceneObject maxLevelLabel = null!;
    internal SceneObject lockedLabel = null!;
    internal SceneObject upgradeReadyLabel = null!;
    internal SceneObject healthLabel = null!;
    internal SceneObject gearFigures = null!;

    /// <summary>Replace <see cref="gearFigures"/> while the card is selected.</summary>
    internal SceneObject gearButtons = null!;

    /// <summary>
    /// Switched as a group when a pooled card changes between gear and another item.
    /// </summary>
    internal SceneObject[] gearObjects = [];
    internal SceneObject[] itemObjects = [];
    internal SceneObject itemProgressBar = null!;
    internal Image itemProgressBarImage = null!;
    internal SceneObject craftingReadyLabel = null!;
    internal Label quantityText = null!;

    public static Element Layout(InventoryListItem v)
    {
        var (gearFigures, itemFigures, gearMarks, gearButtons) = (GearFigures(v), ItemFigures(v), GearMarks(v), GearButtons(v));
        (v.gearFigures, v.gearButtons) = (gearFigures.Object, gearButtons.Object);
        (v.gearObjects, v.itemObjects) = ([gearFigures.Object, gearMarks.Object, gearButtons.Object], [itemFigures.Object]);
        // Later elements cover earlier ones. The role colour ends where the footer starts, and the
        // picture stays 8 units above it: 192 - 12 - 78 leaves it 102 high.
        var face = Ui.Layer(
            Box().As(out v.backgroundImage).Fill(),
            Box().As(out v.roleBgImage).Fill(0, 0, 0, FooterHeight),
            Ui.Image().As(out v.itemImage).Fill(20, 12, 20, FooterHeight + 8),
            Box().As(out v.footerBgImage).Fill(0, Height - FooterHeight, 0, 0),
            gearFigures, itemFigures
        ).Back(new(Color.White, Radius)).Clip().Fill();
        // Kept out of the clipped face, since it reaches 6 units beyond the card, and 10 at the
        // bottom to take in the border's lower edge. The buttons are inside so that they fade and
        // take presses with the frame.
        var frame = Ui.Layer(
            Ui.Shape(new(Color.Clear, Radius + FrameWidth, Color.White, FrameWidth)).As(out v.gearSelectedBorderImage)
                .Fill(-FrameWidth, -FrameWidth, -FrameWidth, -FrameWidth - 4),
            gearButtons
        ).Fill().With(out v.gearSelectedBorderCanvasGroup);
        // The border ends 4 units below the face, which leaves a visible edge under the card. The
        // canvas lets ShowSelection draw a growing card over its neighbours.
        var card = Ui.Button(v.OnSelected, Ui.Layer(Box().Set(edge => edge.Corners = Radius).As(out v.borderImage).Fill(0, 8, 0, -4), face, gearMarks, frame))
            .Set(button => button.Transition = SelectableTransition.None).As(out v.selectButton).Heard().With(out v.canvas);
        card.Transform.Pivot = new(0.5f, 0.5f); // grows from its middle
        return card;
    }

    private static Element GearFigures(InventoryListItem v)
    {
        // The row's object is kept as healthLabel, so that the heart and the number are hidden
        // together.
        var health = Ui.Row(Parts.Icon("heart", Palette.Teal, 18), Number().As(out v.healthText)).AlignTo(Align.Right).Gap(5);
        var ready = Parts.Icon("arrow-up", readyForUpgradeColor, 20).As(out v.upgradeArrowIcon);
        var bar = Ui.Row(
            Ui.Image().As(out v.fragmentIcon).Size(22, 22), Parts.Bar(inProgressColor, out v.gearProgressBarImage).Flex(), ready).AlignTo(Align.Left).Gap(6);
        var (max, locked) = (Word("Max level", Palette.TealDeep), Word("Locked", Palette.OffText));
        (v.healthLabel, v.upgradeReadyLabel, v.gearProgressBar) = (health.Object, ready.Object, bar.Object);
        (v.maxLevelLabel, v.lockedLabel) = (max.Object, locked.Object);
        // A text row of 24, a gap of 3 and a bar row of 22 make 49, within the 192 - 131 - 6 = 55
        // units that the insets leave.
        return Ui.Column(
            Ui.Row(Number().As(out v.levelText), Ui.Space(), health).AlignTo(Align.Left).Size(0, 24), Ui.Layer(bar, max, locked).Size(0, 22)
        ).Padding(12, 0).Gap(3).Fill(0, Height - FooterHeight + 9, 0, 6);
    }

    private static Element ItemFigures(InventoryListItem v)
    {
        var ready = Parts.Icon("hammer", Palette.Teal, 20);
        var bar = Parts.Bar(Palette.Plum, out v.itemProgressBarImage);
        (v.craftingReadyLabel, v.itemProgressBar) = (ready.Object, bar.Object);
        // The same insets as the gear figures, so both kinds of card line up; 24 + 8 + 12 = 44
        // units fit into the 55.
        return Ui.Column(Ui.Row(Number().As(out v.quantityText), Ui.Space(), ready).AlignTo(Align.Left).Size(0, 24), Ui.Layer(bar).Size(0, 12))
            .Padding(12, 0).Gap(8).Fill(0, Height - FooterHeight + 9, 0, 6);
    }

    private static Element GearMarks(InventoryListItem v)
    {
        // Same place and size as the role icon, which ShowMarks hides while the star is shown.
        var star = Disc("star", Palette.Ink, Palette.Sun).Place(Align.TopLeft, 6, -6);
        var check = Disc("check", Palette.Sun, Palette.Night).Place(Align.TopRight, -6, -6);
        var worn = Ui.Layer(Ui.Text("WORN", Look.Cap.On(Palette.Sun) with { Size = 13 })).Padding(8, 3).Back(new(Palette.Night, 10))
            .Place(Align.BottomRight, -6, FooterHeight + 4);
        (v.recommendedIcon, v.equippedIcon, v.equippedLabel) = (star.Object, check.Object, worn.Object);
        return Ui.Layer(
            Ui.Image().As(out v.roleIcon).Size(42, 42).Place(Align.TopLeft, 6, -6), star, check, worn,
            Parts.Icon("lock", Palette.Ink, 36).As(out v.lockedIcon).Place(Align.Top, 0, -56)
        ).Fill();
    }

    /// <summary>
    /// ShowMarks offers Equip for unlocked or Info for locked gear, and DrawGear adds Craft once
    /// the player has enough fragments.
    /// </summary>
    private static Element GearButtons(InventoryListItem v) => Ui.Row(
        Small("Equip", v.OnEquip, Look.Main).As(out v.equipButton),
        Small("Craft", v.OnShowCraftingDetailsPanel, Look.Main).As(out v.craftingButton),
        Small("Info", v.OnShowGearDetailsPanel, Look.Quiet).As(out v.infoButton)
    ).Gap(6).Padding(6, 0).Fill(0, Height - FooterHeight + 2, 0, 8);

    private static Element<Button> Small(string text, Action onClick, ShapeStyle look) =>
        Ui.Button(onClick, Ui.Text(text, Look.Strong with { Size = 20 })).Back(look with { Radius = 16, KerbHeight = 5 }).Flex().Heard();

    private static Element Disc(string icon, Color color, Color ground) =>
        Ui.Layer(Parts.Icon(icon, color, 22).Place(Align.Center)).Back(new(ground, 21, Palette.Card, 3)).Size(42, 42);

    /// <summary>
    /// Square corners, because the clipped face rounds what it holds; the border lies outside it
    /// and sets its own radius.
    /// </summary>
    private static Element<Image> Box() => Ui.Image().Set(image => image.Corners = 0);

    /// <summary>
    /// Digits of equal width keep a number from shifting as it changes.
    /// </summary>
    private static Element<Label> Number() => Ui.Text("", Look.Small.On(Palette.Ink) with { Weight = FontWeight.Bold, Size = 18, TabularFigures = true });

    private static Element<Label> Word(string text, Color color) => Ui.Text(text, Look.Small.On(color).At(Align.Center) with { Weight = FontWeight.Bold });
}
