/*
 * Builds two alternative layouts for a skill row: Layout makes the full card, and Mark a small
 * icon with a tooltip. Both use Sign and Pace, and set the flags by which the rest of the class
 * tells them apart. Setup skips the optional labels that a layout leaves null, but it uses
 * nameText, paceIcon, icon and ground without a null check, so each layout must create those four.
 */
using Trailvex.Client.UI;

namespace Trailvex.Client.PlayerScreens;

public partial class SkillListItem : ILayout<SkillListItem>
{
    /// <summary>The full card: name, pace, effect, durations and description.</summary>
    public static Element Layout(SkillListItem v)
    {
        (v.displaysUpgrades, v.isLargeVariant) = (true, true);
        var arrow = Parts.Icon("play", Palette.Teal, 12);
        // Kept so that ShowEffect can hide the arrow when the next level changes nothing.
        v.effectArrow = arrow.Object;
        return Ui.Row(
            Sign(v, 76),
            Ui.Column(
                Ui.Row(Parts.Name("", Look.Heading).As(out v.nameText).Flex(), Pace(v)).AlignTo(Align.Left),
                Ui.Row(
                    Ui.Text("", Look.Body.On(Palette.Ink)).As(out v.effectText), arrow,
                    Ui.Text("", Look.Body.On(Palette.Teal) with { Weight = FontWeight.Bold }).As(out v.nextEffectText),
                    Ui.Space(14), Parts.Icon("clock", Palette.InkSoft, 18), Ui.Text("", Look.Note).As(out v.maxTimeText),
                    Ui.Text("no limit", Look.Small).As(out v.unlimitedText).Inactive(),
                    Ui.Space(14), Parts.Icon("refresh", Palette.InkSoft, 18), Ui.Text("", Look.Note).As(out v.cooldownText)
                ).AlignTo(Align.Left).Gap(5),
                Ui.Text("", Look.Note with { LineHeight = 1.25f }).As(out v.descriptionText)
            ).Gap(4).Flex()
        ).AlignTo(Align.TopLeft).Back(Look.Card).Padding(18, 16).Gap(16);
    }

    /// <summary>The compact layout: only the icon, with the name as a tooltip while pressed.</summary>
    internal static Element Mark(SkillListItem v)
    {
        v.usesTooltip = true;
        var name = Ui.Row(Ui.Text("", Look.Label.On(Palette.Paper)).Set(name => name.MaxLines = 1).As(out v.tooltipName))
            .Back(Look.NightToast).Padding(16, 10).Place(Align.TopLeft, 0, -60);
        v.tooltipRoot = name.Object;
        // The inactive layer holds a name label and a pace icon that this layout does not display;
        // they exist because Setup writes to both in either variant.
        var mark = Ui.Layer(Sign(v, 52), Ui.Layer(Ui.Text("", Look.Small).As(out v.nameText), Pace(v)).Inactive(), name).Size(52, 52);
        return mark.Back(new(Color.Clear)).With<Element, PointerEventTrigger>(touch =>
        {
            // ShowToolTip makes the final decision, so pressing an empty slot opens nothing.
            touch.PointerDownAction.Bind(() => v.ShowToolTip(true));
            touch.PointerUpAction.Bind(() => v.ShowToolTip(false));
        });
    }

    private static Element Sign(SkillListItem v, float size)
    {
        v.fastPaceSprite = Assets.Get<Sprite>("art/icons/pace-fast");
        v.baselinePaceSprite = Assets.Get<Sprite>("art/icons/pace-base");
        v.slowPaceSprite = Assets.Get<Sprite>("art/icons/pace-slow");
        v.noSkillSprite = Assets.Get<Sprite>("art/icons/plus");
        v.filledColor = Parts.Swatch("Black");
        v.emptyColor = Parts.Swatch("InactiveDarkGray");
        // The icon takes 74% of the tile: about 56 for a size of 76, and about 38 for 52. Setup
        // later replaces the fill of this ground with the skill's colour.
        return Ui.Layer(Ui.Image().As(out v.icon).Size(size * 0.74f, size * 0.74f).Place(Align.Center))
            .Back(new(Palette.Off, 16)).Size(size, size).To<Shape>().As(out v.ground);
    }

    private static Element Pace(SkillListItem v) => Ui.Image().As(out v.paceIcon).Size(28, 28);
}
