using System.Numerics;

namespace Trailvex.Engine;

/// <summary>Describes the current screen for tests and scripts that play the game.</summary>
public static class ScreenReport
{
    /// <summary>Where a control is probed, as shares of its size. The middle of a backdrop is usually covered by its popup.</summary>
    private static readonly Vector2[] probes = [new(0.5f, 0.5f), new(0.5f, 0.08f), new(0.5f, 0.92f), new(0.05f, 0.5f), new(0.95f, 0.5f)];

    /// <summary>All visible texts, top to bottom.</summary>
    public static IEnumerable<string> Texts() => SceneObject.FindAll<Label>().Where(IsReadable)
        .OrderByDescending(label => MathF.Round(label.Transform.Position.Y)).ThenBy(label => label.Transform.Position.X)
        .Select(label => label.VisibleText);

    /// <summary>The visible texts on one control.</summary>
    public static IEnumerable<string> TextsOn(SceneObject control) =>
        control.GetComponentsInChildren<Label>().Where(IsReadable).Select(label => label.VisibleText);

    /// <summary>Every enabled control that a pointer can reach. Empty while input is locked.</summary>
    public static List<TouchTarget> Targets()
    {
        if (EventSystem.Current == null)
            return [];
        var controls = SceneObject.FindAll<Component>()
            .Where(component => component is IPointerClickHandler or IPointerDownHandler or IDragHandler && component.IsActiveAndEnabled)
            .Select(component => component.SceneObject).Distinct()
            .Where(control => control.GetComponent<Selectable>() is not { IsInteractable: false });
        return [.. controls.Select(Reach).OfType<TouchTarget>()];
    }

    private static bool IsReadable(Label label) => label.IsVisible && label.VisibleText.Length > 0;

    private static TouchTarget? Reach(SceneObject control)
    {
        var area = InputEvent.PixelsOf(control.Transform);
        var screen = new Rect(0, 0, UiFrame.PixelSize.X, UiFrame.PixelSize.Y);
        foreach (var probe in probes)
        {
            var pixel = new Vector2(area.X + area.Width * probe.X, area.Y + area.Height * probe.Y);
            var under = screen.Contains(pixel) ? UiFrame.Pick(new(pixel.X, screen.Height - pixel.Y))?.SceneObject : null;
            if (Handlers.Find<IPointerClickHandler>(under) == control || Handlers.Find<IPointerDownHandler>(under) == control
                || Handlers.Find<IDragHandler>(under) == control)
                return new(control, control.GetComponentInChildren<Label>()?.VisibleText ?? "", pixel);
        }
        return null;
    }
}
