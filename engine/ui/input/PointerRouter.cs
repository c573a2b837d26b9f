/*
 * Turns raw pointer input into handler calls, for one press at a time. Accepted input goes through
 * Follow, which updates the position and the target and reports hover changes. Press then records
 * who may get the release, the click or a drag, and Release or Cancel clears that record before
 * calling those handlers. A move beyond the threshold passes the press to a drag handler, which
 * rules out the click. While a press is held, moves, presses and releases of other fingers are
 * dropped.
 */
using System.Numerics;

namespace Trailvex.Engine;

/// <summary>Tracks one pointer, the mouse or the first finger, and dispatches its events to the handlers under it.</summary>
internal sealed class PointerRouter
{
    /// <summary>A press that moves farther is a drag.</summary>
    private const float DragThreshold = 10;

    /// <summary>In seconds: a second press within it belongs to a double click.</summary>
    private const double DoubleClickTime = 0.3;

    private SceneObject? target; // the object under the pointer
    /// <summary>
    /// The object last told of an enter, which is owed an exit; it may be an ancestor of the
    /// target.
    /// </summary>
    private SceneObject? entered;
    private SceneObject? pressed;
    /// <summary>
    /// The click handler found at the press; null once a drag has begun or the press was swallowed.
    /// </summary>
    private SceneObject? clickable;
    /// <summary>
    /// Kept from the press, because by the time a drag starts the pointer may be over something
    /// else.
    /// </summary>
    private SceneObject? pressTarget;
    private SceneObject? dragged;
    private (SceneObject? Target, Vector2 Place, double Time) lastClick;
    private Vector2 position;
    private Vector2 pressPosition;
    private int button;
    private long finger;
    private bool isDown;

    public bool IsOverUi => target.Exists();

    public void Move(InputEvent input)
    {
        if (isDown && input.Finger != finger)
            return;
        var e = Follow(input);
        if (!isDown)
            return;
        // Measured from the press, not the last move, so slow movement adds up: 6 and then 5 units
        // the same way make 11, a drag. Without a drag handler, dragged stays null and a click
        // remains possible.
        if (dragged == null && Vector2.Distance(pressPosition, position) > DragThreshold)
            BeginDrag(e);
        Handlers.Call<IDragHandler>(dragged, handler => handler.OnDrag(e));
    }

    /// <summary>Returns the control that the press selects, if any.</summary>
    public SceneObject? Press(InputEvent input)
    {
        if (isDown)
            return EventSystem.Current?.Selected; // a second finger or button is ignored
        (isDown, button, finger) = (true, input.Button, input.Finger);
        // Needs the button stored first, since Event copies it into the data that hover and press
        // handlers get.
        var e = Follow(input);
        pressPosition = position;
        pressTarget = target;
        // A press that catches a list reaches no control, but it stays held, so it can still
        // become a drag.
        if (CatchLists())
            return null;
        clickable = Handlers.Find<IPointerClickHandler>(target);
        if (IsSecondClickOnSomethingElse())
        {
            clickable = null;
            return null;
        }

        // Falls back to the click handler, so that an object without a down handler can still get
        // OnPointerUp.
        pressed = Handlers.Find<IPointerDownHandler>(target) ?? clickable;
        Handlers.Call<IPointerDownHandler>(pressed, handler => handler.OnPointerDown(e));
        return Handlers.Find<Selectable>(target) is { } control && control.GetComponent<Selectable>()!.IsInteractable ? control : null;
    }

    public void Release(InputEvent input)
    {
        if (!isDown || input.Finger != finger || input.Button != button)
            return;
        var e = Follow(input);
        var (wasPressed, wasClickable, wasDragged) = (pressed, clickable, dragged);
        // Cleared before the calls, so that a handler that calls back in finds no press held; the
        // copies above keep the receivers.
        Forget();
        Handlers.Call<IPointerUpHandler>(wasPressed, handler => handler.OnPointerUp(e));
        // Looks up the handler again under the release point: sliding off a button before letting
        // go gives no click.
        if (wasClickable != null && Handlers.Find<IPointerClickHandler>(target) == wasClickable)
        {
            lastClick = (wasClickable, position, Time.SinceStart);
            Handlers.Call<IPointerClickHandler>(wasClickable, handler => handler.OnPointerClick(e));
        }
        Handlers.Call<IEndDragHandler>(wasDragged, handler => handler.OnEndDrag(e));
        // A lifted finger no longer hovers over anything, whereas the mouse, number 0, stays where
        // it is.
        if (input.Finger != 0)
            Leave();
    }

    public void Turn(InputEvent input)
    {
        // The delta carries wheel notches here instead of the movement that Follow computed.
        var e = Follow(input) with { Delta = input.Notches };
        Handlers.Call<IScrollHandler>(Handlers.Find<IScrollHandler>(target), handler => handler.OnScroll(e));
    }

    public void Leave()
    {
        target = null;
        Enter(null, Event(default));
    }

    /// <summary>Cancels a held press without a click.</summary>
    public void Cancel()
    {
        var e = Event(default);
        var (wasPressed, wasDragged) = (pressed, dragged);
        Forget();
        Handlers.Call<IPointerUpHandler>(wasPressed, handler => handler.OnPointerUp(e));
        Handlers.Call<IEndDragHandler>(wasDragged, handler => handler.OnEndDrag(e));
        Leave();
    }

    /// <summary>True when the first click of a double click has changed the screen, so that the second would hit another control.</summary>
    private bool IsSecondClickOnSomethingElse() => lastClick.Target != null && lastClick.Target != clickable
        && Time.SinceStart - lastClick.Time < DoubleClickTime && Vector2.Distance(lastClick.Place, position) <= DragThreshold;

    private bool CatchLists()
    {
        var caught = false;
        for (var o = Handlers.Find<ScrollView>(target); o != null; o = Handlers.Find<ScrollView>(o.Transform.Parent?.SceneObject))
        {
            // Catches nested lists too: the operator doesn't short-circuit, so outer ones are
            // called even after an inner one was caught.
            caught |= o.GetComponent<ScrollView>()!.Catch();
        }
        return caught;
    }

    private PointerEvent Follow(InputEvent input)
    {
        // Taken before the position is overwritten: from (100, 50) to (104, 50) gives (4, 0).
        var way = input.Position - position;
        position = input.Position;
        target = UiFrame.Pick(input.ScreenPixel)?.SceneObject;
        var e = Event(way);
        Enter(Handlers.Find<IPointerEnterHandler>(target) ?? Handlers.Find<IPointerExitHandler>(target), e);
        return e;
    }

    private PointerEvent Event(Vector2 way) => new(position, way, button, target);

    private void Enter(SceneObject? next, PointerEvent e)
    {
        if (entered == next)
            return;
        var before = entered;
        // Stored before the calls, so that a nested call compares against the new object and
        // doesn't repeat the exit.
        entered = next;
        Handlers.Call<IPointerExitHandler>(before, handler => handler.OnPointerExit(e));
        Handlers.Call<IPointerEnterHandler>(next, handler => handler.OnPointerEnter(e));
    }

    private void BeginDrag(PointerEvent e)
    {
        dragged = FindDragged(position - pressPosition);
        if (dragged == null)
            return;
        clickable = null;
        // A drag handler above the pressed object takes over, so the pressed one gets its
        // OnPointerUp now and not again at the release.
        if (pressed != dragged)
        {
            Handlers.Call<IPointerUpHandler>(pressed, handler => handler.OnPointerUp(e));
            pressed = null;
        }
        Handlers.Call<IBeginDragHandler>(dragged, handler => handler.OnBeginDrag(e));
    }

    /// <summary>The nearest handler for that direction, or else the nearest one.</summary>
    private SceneObject? FindDragged(Vector2 way)
    {
        var nearest = Handlers.Find<IDragHandler>(pressTarget);
        for (var o = nearest; o != null; o = Handlers.Find<IDragHandler>(o.Transform.Parent?.SceneObject))
        {
            // A handler without IDragAxis gives null here and so accepts any direction; only an
            // explicit false passes the drag on upwards.
            if (o.GetComponent<IDragAxis>()?.Takes(way) != false)
                return o;
        }
        return nearest;
    }

    private void Forget()
    {
        isDown = false;
        pressed = clickable = pressTarget = dragged = null;
    }
}
