/*
 * Opens the window, paints the phone's screen and the sensor bar side by side, and sorts the
 * events that arrive. The layout is in design units, 540 by 1170 for the phone plus the bar's
 * width, and Scale fits it into the window. Draw records the game's picture and Present combines
 * the latest recording with the bar, so that an exposed window or a changed bar is repainted
 * without the game drawing again. WaitForInput gathers events and returns those that the bar
 * hasn't taken.
 */
using System.Numerics;
using SDL;
using SkiaSharp;
using Trailvex.Engine;
using static SDL.SDL3;

namespace Trailvex.Desktop;

/// <summary>The native window: the phone's screen, and beside it the bar that moves the phone's sensors.</summary>
sealed unsafe class PhoneWindow : IHostWindow, IDisposable
{
    private const float PhoneWidth = 540, PhoneHeight = 1170;

    private readonly SensorBar bar;
    private readonly SDL_Window* window;
    private readonly IWindowSurface surface;
    private readonly InputTranslator input;
    /// <summary>
    /// An event type whose only job is to end the wait in WaitForInput. InputTranslator has no case
    /// for it, so the game never sees it.
    /// </summary>
    private readonly uint wakeEvent = SDL_RegisterEvents(1);
    /// <summary>
    /// The two lists swap roles at the end of each WaitForInput, which saves allocating one per
    /// frame. A returned list is therefore valid only until the next call, which clears it for
    /// reuse.
    /// </summary>
    private List<InputEvent> arrived = [], handedOut = [];
    private SKPicture phone;
    private bool hidden, editingText;

    public PhoneWindow(string title, SensorBar bar, bool useOpenGl)
    {
        this.bar = bar;
        // Where the window manager watches the clicks too, X11 would report each of them twice.
        SDL_SetHint("SDL_VIDEO_X11_XINPUT2", "0");
        SDL_SetHint(SDL_HINT_PEN_TOUCH_EVENTS, "0"); // a pen is a mouse already
        if (!SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_VIDEO))
            throw new InvalidOperationException($"There is no screen to open a window on: {SDL_GetError()}");
        window = Open(title, useOpenGl, out surface);
        var aspect = (PhoneWidth + SensorBar.Width) / PhoneHeight;
        // Equal limits ask for a fixed shape. Should the window get another one, PhoneCorner
        // centres the content.
        SDL_SetWindowAspectRatio(window, aspect, aspect);
        input = new InputTranslator(window, ToPhonePixel);
        // The window can be exposed before the game's first Draw, and Present needs a picture by
        // then.
        phone = Record(new Vector2(1, 1), _ => { });
        bar.Changed += Wake;
        bar.GameFocusChanged += focused => arrived.Add(InputEvent.Focus(focused));
    }

    public Vector2 PixelSize => new(MathF.Round(PhoneWidth * Scale), MathF.Round(PhoneHeight * Scale));

    private Vector2 WindowPixels
    {
        get
        {
            int width, height;
            SDL_GetWindowSizeInPixels(window, &width, &height);
            // A size of zero would make Scale zero, and ToBarUnit divides by it.
            return new Vector2(Math.Max(width, 1), Math.Max(height, 1));
        }
    }

    private float Scale
    {
        get
        {
            var size = WindowPixels;
            // The smaller ratio wins, so that phone and bar fit both ways: a height of 2340 pixels
            // allows a scale of 2, but a narrow window lowers it.
            return Math.Min(size.X / (PhoneWidth + SensorBar.Width), size.Y / PhoneHeight);
        }
    }

    /// <summary>
    /// Waits for the first event, then drains the queue without waiting again. The time is rounded
    /// up to whole milliseconds, so 0.0004 seconds waits for 1 ms instead of returning at once.
    /// </summary>
    public IReadOnlyList<InputEvent> WaitForInput(double seconds)
    {
        SDL_Event next;
        // The game itself can have moved the focus since the last call, by opening the settings.
        var waiting = SDL_WaitEventTimeout(&next, arrived.Count > 0 ? 0 : (int)Math.Ceiling(seconds * 1000));
        while (waiting)
        {
            Take(next);
            waiting = SDL_PollEvent(&next);
        }

        // The events just taken may have changed the bar, which has to show even if the game draws
        // nothing in this frame.
        if (bar.TakeChange() && !hidden)
            Present();
        (arrived, handedOut) = (handedOut, arrived);
        arrived.Clear();
        return handedOut;
    }

    private void Take(in SDL_Event e)
    {
        switch ((SDL_EventType)e.type)
        {
            case SDL_EventType.SDL_EVENT_QUIT:
                Device.App.Quit();
                break;
            // A phone's game has the focus as long as it is on the screen, and so has this one: a click into another window doesn't take it away.
            case SDL_EventType.SDL_EVENT_WINDOW_MINIMIZED or SDL_EventType.SDL_EVENT_WINDOW_RESTORED:
                hidden = (SDL_EventType)e.type == SDL_EventType.SDL_EVENT_WINDOW_MINIMIZED;
                arrived.Add(InputEvent.Focus(!hidden));
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_EXPOSED:
                Present();
                break;
            default:
                if (input.Translate(e) is { } translated && !bar.Take(translated, ToBarUnit(translated.Pixel), editingText))
                    arrived.Add(translated);
                break;
        }
    }

    public void Wake()
    {
        var e = new SDL_Event { type = wakeEvent };
        SDL_PushEvent(&e);
    }

    /// <summary>
    /// Records even while the window is minimised, so that the picture is current when the window
    /// is exposed again.
    /// </summary>
    public void Draw(Action<SKCanvas> draw)
    {
        phone.Dispose();
        phone = Record(PixelSize, draw);
        // The result is dropped on purpose: Present paints the bar too, and a change left pending
        // would make the next WaitForInput paint it a second time.
        bar.TakeChange();
        if (!hidden)
            Present();
    }

    /// <summary>
    /// The field is in phone pixels, while SDL wants window coordinates: with the phone's corner at
    /// 10 and a density of 2, an x of 90 becomes 50. Input methods can use the area to place their
    /// suggestions near the field. Null ends text input.
    /// </summary>
    public void EditText(Rect? field)
    {
        editingText = field != null;
        if (field is not { } place)
        {
            SDL_StopTextInput(window);
            return;
        }

        var density = SDL_GetWindowPixelDensity(window);
        var corner = PhoneCorner;
        var area = new SDL_Rect
        {
            x = (int)((corner.X + place.X) / density),
            y = (int)((corner.Y + place.Y) / density),
            w = (int)(place.Width / density),
            h = (int)(place.Height / density),
        };
        SDL_SetTextInputArea(window, &area, 0);
        SDL_StartTextInput(window);
    }

    /// <summary>
    /// Halves the space left over on each axis. Rounding down keeps the phone on whole pixels, so
    /// its picture isn't smeared across two: 15 spare pixels put it at 7.
    /// </summary>
    private Vector2 PhoneCorner
    {
        get
        {
            var free = WindowPixels - new Vector2(PhoneWidth + SensorBar.Width, PhoneHeight) * Scale;
            return new Vector2(MathF.Floor(free.X / 2), MathF.Floor(free.Y / 2));
        }
    }

    /// <summary>
    /// Phone pixels are as large as window pixels, so a shift is enough, and ToPhonePixel reverses
    /// it.
    /// </summary>
    public Vector2 ToWindowPixel(Vector2 phonePixel) => phonePixel + PhoneCorner;

    private Vector2 ToPhonePixel(Vector2 windowPixel) => windowPixel - PhoneCorner;

    /// <summary>
    /// Design units counted from the bar's left edge: at a scale of 2, phone pixel (1100, 200) is
    /// (550, 100) in units and (10, 100) on the bar. A negative X lies left of the bar.
    /// </summary>
    private Vector2 ToBarUnit(Vector2 phonePixel) => phonePixel / Scale - new Vector2(PhoneWidth, 0);

    private void Present()
    {
        var size = WindowPixels;
        var corner = PhoneCorner;
        var phoneSize = PixelSize;
        using var picture = Record(size, canvas =>
        {
            canvas.Translate(corner.X, corner.Y);
            // The phone's picture was recorded in pixels and is drawn unscaled. The clip keeps it
            // out of the bar, and Restore lifts the clip before the bar is drawn.
            canvas.Save();
            canvas.ClipRect(new SKRect(0, 0, phoneSize.X, phoneSize.Y));
            canvas.DrawPicture(phone);
            canvas.Restore();
            // Scaling comes before the shift, so that PhoneWidth counts in design units.
            canvas.Scale(Scale);
            canvas.Translate(PhoneWidth, 0);
            bar.Draw(canvas, PhoneHeight);
        });
        surface.Present(picture, size);
    }

    private static SKPicture Record(Vector2 size, Action<SKCanvas> draw)
    {
        using var recorder = new SKPictureRecorder();
        draw(recorder.BeginRecording(new SKRect(0, 0, size.X, size.Y)));
        return recorder.EndRecording();
    }

    /// <summary>
    /// Tries OpenGL first if allowed. When no usable context comes of it, the window made for
    /// OpenGL is destroyed and a plain one opened for CpuSurface.
    /// </summary>
    private static SDL_Window* Open(string title, bool useOpenGl, out IWindowSurface surface)
    {
        const SDL_WindowFlags flags = SDL_WindowFlags.SDL_WINDOW_RESIZABLE | SDL_WindowFlags.SDL_WINDOW_HIGH_PIXEL_DENSITY;
        var (width, height) = StartSize();
        if (useOpenGl && OpenGlSurface.MayBeAccelerated)
        {
            OpenGlSurface.DeclareContext();
            var fast = SDL_CreateWindow(title, width, height, flags | SDL_WindowFlags.SDL_WINDOW_OPENGL);
            if (fast != null && OpenGlSurface.TryCreate(fast) is { } openGl)
            {
                surface = openGl;
                return fast;
            }
            if (fast != null)
                SDL_DestroyWindow(fast);
        }

        // Keeps SDL from backing the window's surface with graphics acceleration of its own.
        SDL_SetHint(SDL_HINT_FRAMEBUFFER_ACCELERATION, "0");
        var plain = SDL_CreateWindow(title, width, height, flags);
        if (plain == null)
            throw new InvalidOperationException($"No window could be opened: {SDL_GetError()}");

        surface = new CpuSurface(plain);
        return plain;
    }

    /// <summary>The initial window size: the design size at the desktop's scale, reduced to fit the desktop.</summary>
    private static (int Width, int Height) StartSize()
    {
        SDL_Rect free;
        var display = SDL_GetPrimaryDisplay();
        // SDL returns 0 when it can't tell the scale, and 1 is used then.
        var height = PhoneHeight * (SDL_GetDisplayContentScale(display) is > 0 and var scale ? scale : 1);
        // A height of 1170 becomes 920 where 1000 are usable. The width is derived from the final
        // height, which keeps the proportions.
        if (SDL_GetDisplayUsableBounds(display, &free))
            height = Math.Min(height, free.h * 0.92f);
        return ((int)MathF.Round(height * (PhoneWidth + SensorBar.Width) / PhoneHeight), (int)MathF.Round(height));
    }

    /// <summary>
    /// The surface goes before its window, as an OpenGL surface holds a context made for it.
    /// SDL_Quit ends all of SDL, sound included, so an AudioDevice has to be disposed earlier.
    /// </summary>
    public void Dispose()
    {
        phone.Dispose();
        surface.Dispose();
        SDL_DestroyWindow(window);
        SDL_Quit();
    }
}
