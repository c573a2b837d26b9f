/*
 * Turns a test's clicks, typing, drags and keys into input events and runs frames that deliver
 * them. Click and Drag first ask PlaceToPress for a pixel, which fails unless the named object is
 * active, unambiguous, enabled and uncovered. Events gather in a shared list that each frame hands
 * to the loop and then clears, so every action must be followed by a step.
 */
using System.Numerics;

namespace Trailvex.Engine;

/// <summary>Simulated input. It takes the path of real input, and fails where a player's would.</summary>
public sealed partial class TestHost
{
    private const float DragFrame = 1 / 60f;
    private const int DragFrames = 12;
    private const int InputLockFrames = 60;

    /// <summary>Clicks the object with that path ("Home/Start") or that text.</summary>
    public void Click(string pathOrText)
    {
        var pixel = PlaceToPress<IPointerClickHandler>(pathOrText);
        Press(pixel);
        Release(pixel);
    }

    /// <summary>Clicks a field and types at the end of its text.</summary>
    public void Type(string pathOrText, string text)
    {
        Click(pathOrText);
        // The click may have landed on something that is no text field, so the focus is checked
        // before typing.
        if (EventSystem.Current?.Selected?.GetComponent<TextInput>() == null)
            throw Failure($"'{pathOrText}' takes no text.");
        Key(KeyCode.End);
        Type(text);
    }

    /// <summary>Presses, drags by the given units (y up) over 0.2 s, and releases.</summary>
    public void Drag(string pathOrText, Vector2 by)
    {
        var start = PlaceToPress<IDragHandler>(pathOrText);
        // Pixels count downwards, so y is negated: 100 units up at scale 2 become -200 pixels.
        var way = new Vector2(by.X, -by.Y) * UiFrame.Scale;
        Press(start);
        // The moves are spread over 12 frames; the last one reaches the very pixel where the
        // pointer is released.
        for (var i = 1; i <= DragFrames; i++)
        {
            events.Add(InputEvent.PointerMove(start + way * i / DragFrames));
            Step(DragFrame);
        }
        Release(start + way);
    }

    public void Key(KeyCode key, KeyModifiers modifiers = KeyModifiers.None)
    {
        Send(InputEvent.KeyDown(key, modifiers));
        Send(InputEvent.KeyUp(key, modifiers));
    }

    /// <summary>Sends input without advancing the clock.</summary>
    internal void Send(params ReadOnlySpan<InputEvent> input)
    {
        events.AddRange(input);
        Step(0);
    }

    /// <summary>
    /// T is the handler the gesture needs. The result is the centre of the object found, which need
    /// not be the object that handles the input.
    /// </summary>
    private Vector2 PlaceToPress<T>(string pathOrText) where T : class
    {
        // A frame of zero length applies pending changes before the search, without moving the
        // clock.
        Step(0);
        using var main = loop.Enter();
        while (SceneObject.FindAll<ScrollView>().Any(list => list.Velocity != Vector2.Zero))
            Step(DragFrame); // like a player, wait until the list stops scrolling
        // Waits at most 60 frames of 1/60 s, one second of game time.
        for (var frame = 0; frame < InputLockFrames && EventSystem.Current == null; frame++)
            Step(DragFrame); // and until a panel transition has unlocked the input
        if (EventSystem.Current == null)
            throw Failure($"'{pathOrText}' can't be touched: no event system is enabled.");
        var found = Find(pathOrText);
        if (found.Count == 0)
            throw Failure($"Nothing active has the path or text '{pathOrText}'. The screen shows:{Environment.NewLine}{Texts()}");
        // Several matches are fine if they share one handler. A match without any counts as a
        // different result, so it makes the name ambiguous too.
        var handlers = found.Select(Handlers.Find<T>).Distinct().ToList();
        if (handlers.Count > 1)
            throw Failure($"'{pathOrText}' may mean any of {string.Join(", ", found.Select(o => o.Path))}.");
        var handler = handlers[0] ?? throw Failure($"{found[0].Path} does not react to that.");
        if (handler.GetComponent<Selectable>() is { IsInteractable: false })
            throw Failure($"{handler.Path} is disabled.");
        var pixel = InputEvent.PixelsOf(found[0].Transform).Center;
        var isOnScreen = new Rect(0, 0, UiFrame.PixelSize.X, UiFrame.PixelSize.Y).Contains(pixel);
        // Pick counts y from the bottom: at a height of 1170, pixel row 100 becomes 1070.
        var under = isOnScreen ? UiFrame.Pick(new(pixel.X, UiFrame.PixelSize.Y - pixel.Y))?.SceneObject : null;
        if (under == null)
            throw Failure($"{found[0].Path} is out of sight.");
        // Handlers are compared instead of objects, so something on top that leads to the same
        // handler does not count as a cover.
        if (Handlers.Find<T>(under) != handler)
            throw Failure($"{found[0].Path} is covered by {under.Path}.");
        return pixel;
    }

    private static List<SceneObject> Find(string pathOrText)
    {
        // The added slashes make whole path parts match: "Start" finds "Home/Start" but not
        // "Home/Restart".
        var byPath = SceneObject.FindAll<RectTransform>().Where(rect => $"/{rect.SceneObject.Path}".EndsWith($"/{pathOrText}"));
        var byText = SceneObject.FindAll<Label>().Where(label => label.IsVisible && label.VisibleText == pathOrText);
        // An object that matches by both path and text is listed once.
        return [.. byPath.Select(rect => rect.SceneObject).Concat(byText.Select(label => label.SceneObject)).Distinct()];
    }
}
