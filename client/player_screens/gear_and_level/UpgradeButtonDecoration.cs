using Trailvex.Client.UI;

namespace Trailvex.Client.PlayerScreens;

/// <summary>The two decorations of an upgrade or craft button, whose tints tell whether the player can afford it.</summary>
public class UpgradeButtonDecoration : Component
{
    internal Image UpgradeHighlight = null!;
    internal Image UpgradeHalftone = null!;
    internal Color activeHighlightColor = Color.Parse("#F6497A");
    internal Color inactiveHighlightColor = Color.Parse("#A6A6A6");
    internal Color activeHalftoneColor = Color.White.WithAlpha(0.1f);
    internal Color inactiveHalftoneColor = Color.White.WithAlpha(0.05f);

    public void Show(bool isAffordable) => (UpgradeHighlight.Color, UpgradeHalftone.Color) =
        isAffordable ? (activeHighlightColor, activeHalftoneColor) : (inactiveHighlightColor, inactiveHalftoneColor);

    /// <summary>The button with the decorations on its face, under the label.</summary>
    internal static Element Around(Element button, out UpgradeButtonDecoration decoration)
    {
        var (halftone, highlight) = (Band(20).Fill(8, 8, 8, 54), Band(2).Fill(28, 6, 28, 94));
        foreach (var band in (Element[])[highlight, halftone])
        {
            band.Transform.SetParent(button.Transform, keepWorldPlacement: false);
            band.Transform.SiblingIndex = 0;
        }
        button.With(out decoration);
        (decoration.UpgradeHalftone, decoration.UpgradeHighlight) = (halftone.Component, highlight.Component);
        decoration.activeHighlightColor = Palette.Paper.WithAlpha(0.2f); // a shine: the default is meant for a red button
        return button;
    }

    private static Element<Image> Band(float radius) => Ui.Image().Set(image => (image.Corners, image.RaycastTarget) = (radius, false));
}
