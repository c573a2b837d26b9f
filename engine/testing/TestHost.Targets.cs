using System.Numerics;

namespace Trailvex.Engine;

/// <summary>Input for tests that explore the screen instead of naming a control.</summary>
public sealed partial class TestHost
{
    /// <summary>Where a control is probed, as shares of its size. The middle of a backdrop is usually covered by its popup.</summary>
    private static readonly Vector2[] probes = [new(0.5f, 0.5f), new(0.5f, 0.08f), new(0.5f, 0.92f), new(0.05f, 0.5f), new(0.95f, 0.5f)];

    /// <summary>Every enabled control that a pointer can reach. Empty while input is locked.</summary>
    public List<TouchTarget> Targets()
    {
        using var main = loop.Enter();
        if (EventSystem.Current == null)
            return [];
        UiFrame.Layout();
        var controls = SceneObject.FindAll<Component>()
            .Where(component => component is IPointerClickHandler or IPointerDownHandler or IDragHandler && component.IsActiveAndEnabled)
            .Select(component => component.SceneObject).Distinct()
            .Where(control => control.GetComponent<Selectable>() is not { IsInteractable: false });
        return [.. controls.Select(Reach).OfType<TouchTarget>()];
    }

    /// <summary>Puts the pointer down; it stays down until <see cref="Release"/>.</summary>
    public void Press(Vector2 pixel) => Send(InputEvent.PointerMove(pixel), InputEvent.PointerDown(pixel));

    public void Move(Vector2 pixel) => Send(InputEvent.PointerMove(pixel));

    public void Release(Vector2 pixel) => Send(InputEvent.PointerUp(pixel));

    /// <summary>Types into the field that has the keyboard, if any.</summary>
    public void Type(string text) => Send(InputEvent.TextTyped(text));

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
