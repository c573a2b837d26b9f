using System.Numerics;

namespace Trailvex.Engine;

/// <summary>Input for tests that explore the screen instead of naming a control.</summary>
public sealed partial class TestHost
{
    /// <summary>Every enabled control that a pointer can reach. Empty while input is locked.</summary>
    public List<TouchTarget> Targets()
    {
        using var main = loop.Enter();
        UiFrame.Layout();
        return ScreenReport.Targets();
    }

    /// <summary>Puts the pointer down; it stays down until <see cref="Release"/>.</summary>
    public void Press(Vector2 pixel) => Send(InputEvent.PointerMove(pixel), InputEvent.PointerDown(pixel));

    public void Move(Vector2 pixel) => Send(InputEvent.PointerMove(pixel));

    public void Release(Vector2 pixel) => Send(InputEvent.PointerUp(pixel));

    /// <summary>Types into the focused field, if any.</summary>
    public void Type(string text) => Send(InputEvent.TextTyped(text));
}
