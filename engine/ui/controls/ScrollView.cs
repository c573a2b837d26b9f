using System.Numerics;

namespace Trailvex.Engine;

/// <summary>Shows a part of a larger <see cref="Content"/>, scrolled by dragging, wheel or code. It springs back when pulled past its ends.</summary>
public class ScrollView : Component, IBeginDragHandler, IDragHandler, IEndDragHandler, IScrollHandler, IDragAxis
{
    /// <summary>The fraction of the velocity left after one second of inertia.</summary>
    private const float Slowing = 0.135f;

    /// <summary>The stiffness of the spring that pulls the content back from beyond an end.</summary>
    private const float Pull = 20;

    private const float UnitsPerNotch = 110;

    /// <summary>The fraction of the wheel's pending distance left after one second.</summary>
    private const float WheelSlowing = 1e-8f;

    private const float SlowestSpeed = 4;

    /// <summary>Above this speed a touch only stops the list and clicks nothing.</summary>
    private const float FastSpeed = 150;

    private Vector2 velocity;
    private Vector2 grabbedAt; // the pointer at the start of the drag, in the viewport
    private Vector2 grabbed; // the content's position at the start of the drag
    private Vector2 wheelWay; // the wheel distance that is still to be scrolled
    private Vector2 before; // the content's position in the last frame
    private Rect reported;
    private bool isDragged;

    public ScrollView()
    {
        OnValueChanged = new(this);
        OnDragEnded = new(this);
    }

    /// <summary>The part of the screen that shows the content; its own rectangle, unless the layout names another.</summary>
    public RectTransform Viewport { get => field ?? Transform; set; } = null!;

    /// <summary>Can be replaced at any time. Nothing scrolls while it is null.</summary>
    public RectTransform Content { get; set; } = null!;

    public bool Horizontal { get; set; }
    public bool Vertical { get; set; } = true;

    /// <summary>In units per second; setting zero stops the scrolling.</summary>
    public Vector2 Velocity
    {
        get => velocity;
        set
        {
            velocity = value;
            wheelWay = Vector2.Zero;
        }
    }

    /// <summary>Raised on every move with the normalised position: (0, 1) is the top left end, (1, 0) the bottom right one.</summary>
    public BoundEvent<Vector2> OnValueChanged { get; }

    public BoundEvent OnDragEnded { get; }

    public virtual void OnBeginDrag(PointerEvent e)
    {
        if (e.Button != 0 || !Content.Exists())
            return;
        isDragged = true;
        Velocity = Vector2.Zero;
        grabbedAt = Viewport.ToLocal(e.Position);
        grabbed = Content.AnchoredPosition;
    }

    public virtual void OnDrag(PointerEvent e)
    {
        if (!isDragged || !Content.Exists())
            return;
        var way = OnAxes(grabbed + Viewport.ToLocal(e.Position) - grabbedAt - Content.AnchoredPosition);
        var back = WayBack(way);
        Content.AnchoredPosition += way + back - new Vector2(Stretch(back.X, Viewport.Rect.Width), Stretch(back.Y, Viewport.Rect.Height));
    }

    public virtual void OnEndDrag(PointerEvent e)
    {
        if (!isDragged)
            return;
        isDragged = false;
        OnDragEnded.Invoke();
    }

    public virtual void OnScroll(PointerEvent e)
    {
        velocity = Vector2.Zero;
        var notches = Vertical || e.Delta.X != 0 ? e.Delta : new(-e.Delta.Y, 0);
        wheelWay = OnAxes(wheelWay - notches * UnitsPerNotch);
    }

    /// <summary>Stops the list under a finger. True when it was moving fast, so that the touch is no click.</summary>
    internal bool Catch()
    {
        var wasFast = velocity.Length() > FastSpeed;
        Velocity = Vector2.Zero;
        return wasFast;
    }

    bool IDragAxis.Takes(Vector2 way) => MathF.Abs(way.X) > MathF.Abs(way.Y) ? Horizontal : Vertical;

    protected override void OnEnable()
    {
        if (!Content.Exists())
            return;
        before = Content.AnchoredPosition;
        reported = ContentInView();
    }

    protected override void OnDisable()
    {
        isDragged = false;
        Velocity = Vector2.Zero;
    }

    protected override void LateUpdate()
    {
        if (!Content.Exists())
            return;
        if (isDragged)
            MeasureSpeed(Time.UnscaledDelta);
        else
            Glide(Time.UnscaledDelta);
        before = Content.AnchoredPosition;
        var now = ContentInView();
        if (now == reported)
            return;
        reported = now;
        OnValueChanged.Invoke(ShareScrolled(now));
    }

    private void MeasureSpeed(float seconds)
    {
        GameLoop.Main?.KeepMoving();
        if (seconds > 0)
            velocity = Vector2.Lerp(velocity, (Content.AnchoredPosition - before) / seconds, MathF.Min(1, seconds * 10));
    }

    private void Glide(float seconds)
    {
        var back = WayBack(Vector2.Zero);
        if (velocity == Vector2.Zero && wheelWay == Vector2.Zero && back == Vector2.Zero)
            return;
        GameLoop.Main?.KeepMoving();
        if (wheelWay != Vector2.Zero && back == Vector2.Zero)
        {
            Turn(seconds);
            return;
        }
        wheelWay = Vector2.Zero;
        var (x, speedX) = Move(back.X, velocity.X, seconds);
        var (y, speedY) = Move(back.Y, velocity.Y, seconds);
        velocity = new(speedX, speedY);
        Content.AnchoredPosition += new Vector2(x, y);
    }

    /// <summary>Applies wheel scrolling, clamped to the ends.</summary>
    private void Turn(float seconds)
    {
        var way = wheelWay * (1 - MathF.Pow(WheelSlowing, seconds));
        wheelWay -= way;
        if (wheelWay.Length() < 0.5f)
        {
            way += wheelWay;
            wheelWay = Vector2.Zero;
        }
        Content.AnchoredPosition += way + WayBack(way);
    }

    /// <summary>Advances one axis: springs back when past an end, otherwise decelerates.</summary>
    private static (float Way, float Speed) Move(float back, float speed, float seconds)
    {
        if (back == 0)
        {
            speed *= MathF.Pow(Slowing, seconds);
            return MathF.Abs(speed) < SlowestSpeed ? (0, 0) : (speed * seconds, speed);
        }
        var pull = (speed - Pull * back) * seconds;
        var left = MathF.Exp(-Pull * seconds);
        var distance = (pull - back) * left;
        speed = (speed - Pull * pull) * left;
        return MathF.Abs(distance) < 0.5f && MathF.Abs(speed) < SlowestSpeed ? (back, 0) : (back + distance, speed);
    }

    private Vector2 OnAxes(Vector2 way) => new(Horizontal ? way.X : 0, Vertical ? way.Y : 0);

    private static float Stretch(float past, float size) =>
        past == 0 ? 0 : MathF.CopySign((1 - 1 / (MathF.Abs(past) * 0.55f / size + 1)) * size, past);

    /// <summary>The offset that brings the content back within its ends after it has moved by <paramref name="way"/>.</summary>
    private Vector2 WayBack(Vector2 way)
    {
        var (view, content) = (Viewport.Rect, ContentInView());
        var (min, max) = (content.Min + way, content.Max + way);
        return OnAxes(new(Back(view.XMin, view.XMax, min.X, max.X), Back(view.YMin, view.YMax, min.Y, max.Y)));
    }

    private static float Back(float viewMin, float viewMax, float min, float max)
    {
        const float tolerance = 0.01f;
        if (min > viewMin + tolerance)
            return viewMin - min;
        return max < viewMax - tolerance ? viewMax - max : 0;
    }

    /// <summary>The content in the viewport's space. A short one counts as large as the view and lies where its pivot holds it.</summary>
    private Rect ContentInView()
    {
        Span<Vector2> corners = stackalloc Vector2[4];
        Content.GetWorldCorners(corners);
        var (min, max) = (Viewport.ToLocal(corners[0]), Viewport.ToLocal(corners[2]));
        var missing = Vector2.Max(Viewport.Rect.Size - (max - min), Vector2.Zero);
        return Rect.FromCorners(min - missing * Content.Pivot, max + missing * (Vector2.One - Content.Pivot));
    }

    private Vector2 ShareScrolled(Rect content)
    {
        var view = Viewport.Rect;
        var hidden = content.Size - view.Size;
        return new(hidden.X > 0 ? (view.XMin - content.XMin) / hidden.X : 0, hidden.Y > 0 ? (view.YMin - content.YMin) / hidden.Y : 1);
    }
}
