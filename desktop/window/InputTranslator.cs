/*
 * Turns one SDL event into at most one engine event. Mouse and touch positions both go through
 * Pixel, which converts window coordinates to physical pixels and lets the constructor's
 * toPhonePixel do the rest. Motion and button events that SDL synthesises from touches are
 * dropped, since the finger events already yield pointer events carrying the finger's id. Keys
 * that Key maps to KeyCode.None are dropped as well, going down and coming up.
 */
using System.Numerics;
using System.Runtime.InteropServices;
using SDL;
using Trailvex.Engine;
using static SDL.SDL3;

namespace Trailvex.Desktop;

/// <summary>Translates SDL events into the engine's input events.</summary>
sealed unsafe class InputTranslator(SDL_Window* window, Func<Vector2, Vector2> toPhonePixel)
{
    private readonly SDL_Window* window = window;

    /// <summary>Null for events that the game doesn't receive.</summary>
    public InputEvent? Translate(in SDL_Event e) => (SDL_EventType)e.type switch
    {
        SDL_EventType.SDL_EVENT_MOUSE_MOTION when !IsTouch(e.motion.which) => InputEvent.PointerMove(Pixel(e.motion.x, e.motion.y)),
        SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN when !IsTouch(e.button.which) =>
            InputEvent.PointerDown(Pixel(e.button.x, e.button.y), Button(e.button.button)),
        SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP when !IsTouch(e.button.which) => InputEvent.PointerUp(Pixel(e.button.x, e.button.y), Button(e.button.button)),
        SDL_EventType.SDL_EVENT_MOUSE_WHEEL => InputEvent.Wheel(Pixel(e.wheel.mouse_x, e.wheel.mouse_y), new Vector2(e.wheel.x, e.wheel.y)),
        SDL_EventType.SDL_EVENT_WINDOW_MOUSE_LEAVE => InputEvent.PointerLeave(),
        SDL_EventType.SDL_EVENT_FINGER_DOWN => InputEvent.PointerDown(Finger(e.tfinger), finger: Id(e.tfinger)),
        SDL_EventType.SDL_EVENT_FINGER_MOTION => InputEvent.PointerMove(Finger(e.tfinger), Id(e.tfinger)),
        SDL_EventType.SDL_EVENT_FINGER_UP or SDL_EventType.SDL_EVENT_FINGER_CANCELED => InputEvent.PointerUp(Finger(e.tfinger), finger: Id(e.tfinger)),
        SDL_EventType.SDL_EVENT_KEY_DOWN when Key(e.key.key) is var key and not KeyCode.None => InputEvent.KeyDown(key, Modifiers(e.key.mod)),
        SDL_EventType.SDL_EVENT_KEY_UP when Key(e.key.key) is var key and not KeyCode.None => InputEvent.KeyUp(key, Modifiers(e.key.mod)),
        SDL_EventType.SDL_EVENT_TEXT_INPUT => InputEvent.TextTyped(Marshal.PtrToStringUTF8((nint)e.text.text) ?? ""),
        SDL_EventType.SDL_EVENT_WINDOW_FOCUS_GAINED => InputEvent.Focus(true),
        _ => null,
    };

    /// <summary>Each touch is also reported as a synthetic mouse event.</summary>
    private static bool IsTouch(SDL_MouseID mouse) => mouse == SDL_TOUCH_MOUSEID;

    /// <summary>
    /// SDL reports positions in window coordinates, which can be coarser than pixels: at a density
    /// of 2, (100, 50) is pixel (200, 100), and that is what toPhonePixel receives.
    /// </summary>
    private Vector2 Pixel(float x, float y) => toPhonePixel(new Vector2(x, y) * SDL_GetWindowPixelDensity(window));

    /// <summary>
    /// SDL gives touches as fractions of the window, so 0.5 across a window 800 wide becomes 400,
    /// which Pixel then treats like a mouse position. The size has to be the one in window
    /// coordinates; with the size in pixels the density would be applied twice.
    /// </summary>
    private Vector2 Finger(in SDL_TouchFingerEvent touch)
    {
        int width, height;
        SDL_GetWindowSize(window, &width, &height);
        return Pixel(touch.x * width, touch.y * height);
    }

    private static long Id(in SDL_TouchFingerEvent touch) => (long)touch.fingerID;

    /// <summary>The engine counts left, right, middle; the window system left, middle, right.</summary>
    private static int Button(byte button) => button switch { 1 => 0, 3 => 1, 2 => 2, _ => button - 1 };

    /// <summary>
    /// Each SDL mask covers the left and the right key, so either sets the flag. Other states, such
    /// as Caps Lock, are ignored.
    /// </summary>
    private static KeyModifiers Modifiers(SDL_Keymod mod)
    {
        var modifiers = KeyModifiers.None;
        if ((mod & SDL_Keymod.SDL_KMOD_SHIFT) != 0)
            modifiers |= KeyModifiers.Shift;
        // Shortcuts use Cmd on macOS and Ctrl elsewhere. Ctrl on a Mac and the Windows key on a PC
        // therefore set no flag.
        if ((mod & (OperatingSystem.IsMacOS() ? SDL_Keymod.SDL_KMOD_GUI : SDL_Keymod.SDL_KMOD_CTRL)) != 0)
            modifiers |= KeyModifiers.Command;
        if ((mod & SDL_Keymod.SDL_KMOD_ALT) != 0)
            modifiers |= KeyModifiers.Alt;
        return modifiers;
    }

    /// <summary>
    /// The three ranges need KeyCode to number its letters, digits and function keys without gaps,
    /// in SDL's order: SDLK_C is SDLK_A + 2 and gives KeyCode.A + 2. A value inserted into one of
    /// those runs would shift the keys after it.
    /// </summary>
    private static KeyCode Key(SDL_Keycode key) => key switch
    {
        >= SDL_Keycode.SDLK_A and <= SDL_Keycode.SDLK_Z => KeyCode.A + (int)(key - SDL_Keycode.SDLK_A),
        >= SDL_Keycode.SDLK_0 and <= SDL_Keycode.SDLK_9 => KeyCode.Digit0 + (int)(key - SDL_Keycode.SDLK_0),
        >= SDL_Keycode.SDLK_F1 and <= SDL_Keycode.SDLK_F12 => KeyCode.F1 + (int)(key - SDL_Keycode.SDLK_F1),
        SDL_Keycode.SDLK_SPACE => KeyCode.Space,
        SDL_Keycode.SDLK_RETURN or SDL_Keycode.SDLK_KP_ENTER => KeyCode.Enter,
        SDL_Keycode.SDLK_TAB => KeyCode.Tab,
        SDL_Keycode.SDLK_BACKSPACE => KeyCode.Backspace,
        SDL_Keycode.SDLK_DELETE => KeyCode.Delete,
        SDL_Keycode.SDLK_ESCAPE or SDL_Keycode.SDLK_AC_BACK => KeyCode.Escape,
        SDL_Keycode.SDLK_LEFT => KeyCode.Left,
        SDL_Keycode.SDLK_RIGHT => KeyCode.Right,
        SDL_Keycode.SDLK_UP => KeyCode.Up,
        SDL_Keycode.SDLK_DOWN => KeyCode.Down,
        SDL_Keycode.SDLK_HOME => KeyCode.Home,
        SDL_Keycode.SDLK_END => KeyCode.End,
        SDL_Keycode.SDLK_PAGEUP => KeyCode.PageUp,
        SDL_Keycode.SDLK_PAGEDOWN => KeyCode.PageDown,
        _ => KeyCode.None,
    };
}
