using System.Text;
using SDL;
using static SDL.SDL3;

namespace Trailvex.Desktop;

/// <summary>Says why the game can't start: on standard error, and in a message box for players who have started it without a terminal.</summary>
static unsafe class StartNotice
{
    /// <summary>Returns when the box is closed. True when the player wants to try again.</summary>
    public static bool Show(string text, bool canRetry = false)
    {
        Console.Error.WriteLine(text);
        const SDL_MessageBoxButtonFlags escape = SDL_MessageBoxButtonFlags.SDL_MESSAGEBOX_BUTTON_ESCAPEKEY_DEFAULT;
        const SDL_MessageBoxButtonFlags enter = SDL_MessageBoxButtonFlags.SDL_MESSAGEBOX_BUTTON_RETURNKEY_DEFAULT;
        var pressed = 0;
        fixed (byte* title = "Trailvex"u8, message = Encoding.UTF8.GetBytes(text + '\0'), close = "Close"u8, retry = "Try again"u8)
        {
            var buttons = stackalloc SDL_MessageBoxButtonData[]
            {
                new() { buttonID = 0, text = close, flags = canRetry ? escape : escape | enter },
                new() { buttonID = 1, text = retry, flags = enter },
            };
            var box = new SDL_MessageBoxData { title = title, message = message, buttons = buttons, numbuttons = canRetry ? 2 : 1 };
            SDL_ShowMessageBox(&box, &pressed);
        }
        return pressed == 1;
    }
}
