using Trailvex.Engine;
using static SDL.SDL3;

namespace Trailvex.Desktop;

/// <summary>The simulated phone, with the computer's own clipboard.</summary>
sealed class DesktopPhone(SimulatedPhone simulated, string dataPath) : HostPhone(simulated, dataPath)
{
    public override string Clipboard
    {
        get => SDL_GetClipboardText() ?? "";
        set => SDL_SetClipboardText(value);
    }
}
